export const WelcomeBackContainerTestIds = Object.freeze({
  Title: 'welcome-back-container-title',
  PasswordInput: 'welcome-back-container-password-input',
  SubmitButton: 'welcome-back-container-submit-button',
  ForgottenPassButton: 'welcome-back-container-forgotten-password-button',
  ForgottenPassError: 'welcome-back-container-forgotten-password-error',
  ChangeEmailButton: 'welcome-back-container-change-email-address-button',
} as const);
