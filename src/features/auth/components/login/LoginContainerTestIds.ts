export const LoginContainerTestIds = Object.freeze({
  Title: 'login-container-title',
  Error: 'login-container-error',
  EmailInput: 'login-container-email-input',
  LoginButton: 'login-container-button',
  LoginWithTitle: 'login-container-login-with-title',
  LoginWithAppleButton: 'login-container-login-with-apple',
  LoginWithGoogleButton: 'login-container-login-with-google',
  BackToCountrySelection: 'login-container-back-to-country-selection',
  SkipButton: 'login-container-skip-button',
} as const);
