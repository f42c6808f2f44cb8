import type { SignInPagesProps } from './types';
import { WebView } from './WebView';

/** The pages of an identity provider. A phone's web view tells where they go. */
export const SignInPages = ({ address, title, loadingView, onNavigation, testID }: SignInPagesProps) => (
  <WebView source={{ address }} title={title} loadingView={loadingView} onNavigation={onNavigation} testID={testID} />
);
