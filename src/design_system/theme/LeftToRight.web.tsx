import { View, type ViewProps } from 'react-native';

/** For what reads from left to right whichever way the page does. */
export const LeftToRight = (view: ViewProps) => <View {...{ dir: 'ltr' }} {...view} />;
