/** Everything that stays on the device between runs, by the key under which it lies there. */
export const StorageKeyEnum = Object.freeze({
  LEGACY_AUTH_TOKEN: '@Oauth.token',
  LEGACY_AUTH_TOKEN_MIGRATED: 'legacy.auth.token.migrated',
  AUTH_TOKEN: 'auth.token',
  PROVIDER: 'auth.provider',
  IS_AD_HOC: 'is_ad_hoc',
  USER_LOCALE: 'user.locale',
  TERMS_ACCEPTED: 'terms_accepted',
  USER_THEME: 'user.theme',
  MAP_FILTERS: 'map.filters',
  DEV_DEPLOYS: 'dev.deploys',
  DEV_SERVER: 'dev.server',
  DEV_ENDPOINT: 'dev.endpoint',
  DEV_ENDPOINTS: 'dev.endpoints',
  DEV_BROADCAST: 'dev.broadcast',
  BACKEND_CONFIG: 'backend.config',
  OPERATOR_COUNTRY: 'operator.country',
  OPERATOR_COUNTRIES_LIST_LENGTH: 'operator.countries_list_length',
  HAS_SKIPPED_OPERATOR_SETUP: 'operatorSetup.is_skipped',
  USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES: 'user.should_see_one_signal_messages',
  PUSH_NOTIFICATIONS_PERMISSION_STATUS: 'push_notifications.permission_status',
  BLE_INSTALLER_ENABLED: 'ble_installer.enabled',
  BLE_INSTALLER_HIDDEN: 'ble_installer.hidden',
  PAYMENTS_UNDER_WAY: 'payments.under_way',
  TRANSFERS_UNDER_WAY: 'transfers.under_way',
  PURCHASES_UNDER_WAY: 'purchases.under_way',
  START_UNDER_WAY: 'session.start_under_way',
  DISMISSED_ALERTS: 'alerts.dismissed',
  INTERNAL_APP_VERSION: 'internal_app_version',
  ERROR_DEBUG_MODE: 'error_debug_mode',
} as const);
export type StorageKeyEnum = (typeof StorageKeyEnum)[keyof typeof StorageKeyEnum];

/** What the developer's server switcher keeps. */
export const DEV_SERVER_KEYS: readonly StorageKeyEnum[] = [
  StorageKeyEnum.DEV_DEPLOYS,
  StorageKeyEnum.DEV_ENDPOINT,
  StorageKeyEnum.DEV_ENDPOINTS,
  StorageKeyEnum.DEV_SERVER,
  StorageKeyEnum.DEV_BROADCAST,
];
