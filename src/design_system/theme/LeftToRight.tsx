import { View, type ViewProps } from 'react-native';

/** For what reads from left to right whichever way the app does. */
export const LeftToRight = ({ style, ...view }: ViewProps) => <View {...view} style={[{ direction: 'ltr' }, style]} />;
