import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * A page by its address or by its HTML. Links and requests in HTML start from `baseUrl`, whose origin the page gets on
 * phones; without it the page belongs to no origin.
 */
export type PageSource = { address: string } | { html: string; baseUrl?: string };

/** Comes more than once for a page: when it begins to load, and when it is there. */
export interface PageNavigation {
  url: string;
  isLoading: boolean;
  /** "formsubmit", "click", …; missing where nobody knows. */
  navigationType?: string;
  /** The user has touched the page: it may be their choice where this leads, no longer the page's own. */
  isByUser?: boolean;
}

export interface PageMessage {
  text: string;
  /** The page that was shown when the message came. Empty where that can't be known: in a browser, for all but HTML that was given. */
  url: string;
}

export interface PageLoadError {
  code: number;
  description: string;
  url: string;
  /** On iOS, whose code it is. */
  domain?: string;
  isLoading: boolean;
}

export interface PageHttpError {
  statusCode: number;
  description: string;
  url: string;
}

export interface WebViewProps {
  source: PageSource;
  /** Names the page to a screen reader. */
  title?: string;
  /** Runs once a page is there; in a browser only in pages that are given as HTML. */
  injectedScript?: string;
  /** Covers the view until the first page is there. */
  loadingView: ReactElement;
  /** Without it the page is given no way to talk to the app. */
  onMessage?: (message: PageMessage) => void;
  onNavigation?: (navigation: PageNavigation) => void;
  /** Browsers only: the frame has gone on to a page that the app can't place, and may be anywhere from now on. */
  onLostTrack?: () => void;
  /**
   * Browsers only: `onNavigation` also hears where pages say that they are. Any page can say anything, so never
   * where an address signs someone in.
   */
  takesPagesWord?: boolean;
  /** A link that asks for a window of its own; without it phones open the link in this view, browsers in a new tab. */
  onNewWindow?: (url: string) => void;
  onLoadEnd?: () => void;
  /** Browsers don't tell. */
  onLoadError?: (error: PageLoadError) => void;
  /** Browsers don't tell. */
  onHttpError?: (error: PageHttpError) => void;
  /** Links to other apps, such as that of the user's bank, go to the system. */
  opensApps?: boolean;
  isScrollable?: boolean;
  /** Inside a list or page that scrolls itself. */
  isNestedScrollable?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface SignInPagesProps extends Pick<WebViewProps, 'title' | 'loadingView' | 'onLoadError' | 'testID'> {
  address: string;
  onNavigation: (navigation: PageNavigation) => void;
  /** What stands in the pages' place in a browser, which opens their window only at a press. */
  renderOpener: (open: () => void) => ReactElement;
}
