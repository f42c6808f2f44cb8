import type { ViewStyle } from 'react-native';

export const laidOut = (dir: 'ltr' | 'rtl', style: ViewStyle) => ({ dir, style });
