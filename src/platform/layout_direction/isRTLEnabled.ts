import { I18nManager } from 'react-native';

/** Whether the app lays its screens out right to left; fixed until it starts again. */
export const isRTLEnabled = (): boolean => I18nManager.isRTL;
