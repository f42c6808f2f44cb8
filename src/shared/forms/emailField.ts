/** What the keyboard and the system's own memory can do for an e-mail address, which reads from the left in every script. */
export const emailField = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCorrect: false,
  textContentType: 'emailAddress',
  forceTextDirection: 'ltr',
} as const;
