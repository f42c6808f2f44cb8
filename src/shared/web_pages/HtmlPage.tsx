import type { ReactElement } from 'react';

import brand from '@brand/app.json';

import type { PageMessage, WebViewProps } from '@/platform/web_view/types';
import { WebView } from '@/platform/web_view/WebView';

import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';

export interface ParsedMessage extends PageMessage {
  /** What the text says as JSON; undefined when it is none. */
  content: unknown;
}

interface Props extends Omit<WebViewProps, 'loadingView' | 'onMessage'> {
  loadingView?: ReactElement;
  onMessage?: (message: ParsedMessage) => void;
}

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** A web page inside a screen. It fills its parent and can read nothing of the app; it may only send messages. */
export const HtmlPage = ({ loadingView = <LoadingOverlay />, onMessage, ...page }: Props) => (
  <WebView
    title={brand.name}
    {...page}
    loadingView={loadingView}
    onMessage={onMessage && ((message) => onMessage({ ...message, content: parse(message.text) }))}
  />
);
