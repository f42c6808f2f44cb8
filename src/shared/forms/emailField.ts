/** For e-mail fields: the right keyboard, the system's suggestions, and left to right in every script. */
export const emailField = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCorrect: false,
  textContentType: 'emailAddress',
  forceTextDirection: 'ltr',
} as const;
