import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * A page by its address or by its HTML. Links and requests in HTML start from `baseUrl`, whose origin the page gets on
 * phones; without it the page belongs to no origin.
 */
export type PageSource = { address: string } | { html: string; baseUrl?: string };

/** Comes at least twice for each page: when it begins to load, and when it is there. */
export interface PageNavigation {
  url: string;
  isLoading: boolean;
  /** "formsubmit", "click", …; missing where the system doesn't tell. */
  navigationType?: string;
  /** The user has touched the page, so this step may be their choice and not the page's own doing. */
  isByUser?: boolean;
}

export interface PageMessage {
  text: string;
  /** The page that was shown when the message came. Browsers tell only for HTML that the app put there; else empty. */
  url: string;
}

export interface PageLoadError {
  code: number;
  description: string;
  url: string;
  /** The system's part that made the `code`; iOS only. */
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
  /** Without it the page has no way to talk to the app. */
  onMessage?: (message: PageMessage) => void;
  onNavigation?: (navigation: PageNavigation) => void;
  /** Browsers only: the frame has gone on to a page that the app can't place, and may be anywhere from now on. */
  onLostTrack?: () => void;
  /**
   * Browsers only: `onNavigation` also hears where pages say that they are. Any page can say anything, so never
   * where an address signs someone in.
   */
  takesPagesWord?: boolean;
  /** For a link that asks for a window of its own; without it phones open the link here, browsers in a new tab. */
  onNewWindow?: (url: string) => void;
  onLoadEnd?: () => void;
  /** Never called in browsers. */
  onLoadError?: (error: PageLoadError) => void;
  /** Never called in browsers. */
  onHttpError?: (error: PageHttpError) => void;
  /** Links to other apps, such as that of the user's bank, go to the system. */
  opensApps?: boolean;
  isScrollable?: boolean;
  /** For a web view inside a list or page that scrolls itself. */
  isNestedScrollable?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface SignInPagesProps extends Pick<WebViewProps, 'title' | 'loadingView' | 'onLoadError' | 'testID'> {
  address: string;
  onNavigation: (navigation: PageNavigation) => void;
  /** Shown in place of the pages in a browser, which opens their window only at a press. */
  renderOpener: (open: () => void) => ReactElement;
}
