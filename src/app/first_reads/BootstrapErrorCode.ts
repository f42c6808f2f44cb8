/** The step whose failure kept the app from starting. Users tell the number to their operator's support. */
export enum BootstrapErrorCode {
  OPERATOR_SETUP = 101,
  TERMS,
  LOCALIZATION,
  SETTINGS,
  LOGIN_SIGNUP_SETTINGS,
  PROFILE,
  PROFILE_FIELDS,
  PAYMENT_SETTINGS,
  PAYMENT_METHODS,
  UPGRADE_CHECK,
  CONTENT,
  PERSONAL_CHARGERS,
  USER_LANGUAGE,
  EMBEDDED_WEB_APP,
  DEPLOYS,
}
