import { I18nManager } from 'react-native';

/** Lays the app out right to left, or not, from its next start on, whatever the device's own language is. */
export const setRTLEnabled = (isEnabled: boolean): void => {
  I18nManager.allowRTL(isEnabled);
  I18nManager.forceRTL(isEnabled);
};
