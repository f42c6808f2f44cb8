const lasting = new Set([
  // What the backend tells everyone, signed in or not
  'upgradeCheck',
  'operatorSetup',
  'getContent',
  'getTerms',
  'loadTermContent',
  'getEmbeddedApps',
  'getSettings',
  'getLoginAndSignupSettings',
  'getSettingsByOperatorId',
  'getPaymentSettings',
  'getCurrency',
  'getLocalization',
  'getPriceFieldsFormatter',
  'getAutoChargeSettings',
  'getBrandSettings',
  'getMapSearchSettings',
  'getFilters',
  'getLocationRoamingQrPrefixes',
  // Of the device
  'getDeploys',
  'getEndpoints',
  'updateLanguage',
  // The ways in and out themselves
  'login',
  'adHocLogin',
  'register',
  'logout',
  'deleteProfile',
]);

/** Every other endpoint is the user's: its requests end, and its results go, when the user leaves. */
export const outlastsUser = (endpoint: string | undefined): boolean => lasting.has(endpoint ?? '');
