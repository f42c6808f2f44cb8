import type { ReactElement } from 'react';

import brand from '@brand/app.json';

import type { PageMessage, WebViewProps } from '@/platform/web_view/types';
import { WebView } from '@/platform/web_view/WebView';

import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';

export interface ParsedMessage extends PageMessage {
  /** The text, decoded from JSON; undefined when it isn't JSON. */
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

/** A web page inside a screen. It fills its parent. It can't read anything of the app, only send messages. */
export const HtmlPage = ({ loadingView = <LoadingOverlay />, onMessage, ...page }: Props) => (
  <WebView
    title={brand.name}
    {...page}
    loadingView={loadingView}
    onMessage={onMessage && ((message) => onMessage({ ...message, content: parse(message.text) }))}
  />
);
