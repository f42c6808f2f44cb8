/**
 * Names the parts of the password screen and of its form for tests to find.
 */
export const ChangePasswordContainerTestID = {
  ChangePasswordContainer: 'ChangePasswordContainer',
  SuccessToast: 'SuccessToast',
} as const;

export const ChangePasswordFormTestID = {
  ChangePasswordForm: 'ChangePasswordForm',
  InputField: 'InputField',
  Alert: 'Alert',
  Button: 'Button',
} as const;
