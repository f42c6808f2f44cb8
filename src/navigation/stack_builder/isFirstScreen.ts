import type { StackHeaderProps } from './StackRoutes';

/** Whether no screen lies below this one in its stack. */
export const isFirstScreen = ({ navigation, route }: Pick<StackHeaderProps, 'navigation' | 'route'>): boolean =>
  navigation.getState().routes[0]?.key === route.key;
