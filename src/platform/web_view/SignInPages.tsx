import type { SignInPagesProps } from './types';
import { WebView } from './WebView';

/** The pages of an identity provider. A phone's web view tells where they go. */
export const SignInPages = ({ address, renderOpener: _inBrowsers, ...page }: SignInPagesProps) => (
  <WebView source={{ address }} {...page} />
);
