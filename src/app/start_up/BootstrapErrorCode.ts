/** Which of the steps failed without which the app can't start; users tell it to their operator's support. */
export const BootstrapErrorCode = Object.freeze({
  OPERATOR_SETUP: 101,
  TERMS: 102,
  LOCALIZATION: 103,
  SETTINGS: 104,
  LOGIN_SIGNUP_SETTINGS: 105,
  PROFILE: 106,
  PROFILE_FIELDS: 107,
  PAYMENT_SETTINGS: 108,
  PAYMENT_METHODS: 109,
  UPGRADE_CHECK: 110,
  CONTENT: 111,
  PERSONAL_CHARGERS: 112,
  USER_LANGUAGE: 113,
  EMBEDDED_WEB_APP: 114,
  DEPLOYS: 115,
} as const);
export type BootstrapErrorCode = (typeof BootstrapErrorCode)[keyof typeof BootstrapErrorCode];
