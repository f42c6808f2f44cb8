export const SignUpContainerTestIds = Object.freeze({
  SetPasswordTitle: 'sign-up-container-set-password-title',
  PasswordInput: 'sign-up-container-password-input',
  SubmitButton: 'sign-up-container-submit-button',
  ChangeEmailAddressButton: 'sign-up-container-change-email-address-button',
} as const);
