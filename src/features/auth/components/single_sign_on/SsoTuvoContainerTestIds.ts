export const SsoTuvoContainerTestIds = Object.freeze({
  WebView: 'sso-tuvo-container-webview',
  ErrorAlert: 'sso-tuvo-container-error-alert',
  RetryButton: 'sso-tuvo-container-retry-button',
} as const);
