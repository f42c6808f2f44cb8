import type { StackHeaderProps } from './StackRoutes';

/** Nothing lies below the screen in its own stack. */
export const isFirstScreen = ({ navigation, route }: Pick<StackHeaderProps, 'navigation' | 'route'>): boolean =>
  navigation.getState().routes[0]?.key === route.key;
