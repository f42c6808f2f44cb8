import type { ViewProps, ViewStyle } from 'react-native';

/** The properties of a view whose content runs this way, whatever the language. */
export const laidOut = (direction: 'ltr' | 'rtl', style: ViewStyle): ViewProps => ({ style: { ...style, direction } });
