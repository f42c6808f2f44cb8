export const ResetPasswordContainerTestID = Object.freeze({
  ResetPasswordContainer: 'ResetPasswordContainer',
  SuccessToast: 'SuccessToast',
} as const);

export const ResetPasswordFormTestID = Object.freeze({
  ResetPasswordForm: 'ResetPasswordForm',
  InputField: 'InputField',
  Alert: 'Alert',
  Button: 'Button',
} as const);
