import { userSetupReducer } from './profile/userSetupSlice';
import { settingsReducer } from './settingsSlice';

export const reducers = { settings: settingsReducer, userSetup: userSetupReducer };

export { DevConfigurationStorage } from './DevConfigurationStorage';
export { AppSettingsService } from './language/AppSettingsService';
export * from './language/languagesLabels';
export { useSetUserLanguage } from './language/useSetUserLanguage';
export * from './profile/InvoiceEndpoints';
export * from './profile/paymentMethodNeed';
export * from './profile/ProfileEndpoints';
export { useProfileStatuses } from './profile/useProfileStatuses';
export * from './profile/userSetupSlice';
export { useShouldShowPostSignUpFlow } from './profile/useShouldShowPostSignUpFlow';
export * from './settings/SettingsEndpoints';
export { selectSettings } from './settings/selectSettings';
export { useSettings } from './settings/useSettings';
export * from './settingsSlice';
export { changeTheme, useThemeChange } from './theme/useThemeChange';
export { UserStorage } from './UserStorage';
export { useInvoiceDetails } from './profile/useInvoiceDetails';
