import { onceInView } from './onceInView';
import { useAppNavigation } from './useAppNavigation';

/** Closes a screen that is done, by going back or by another `way`: at once, or when the user returns to it. */
export const useLeave = (way?: () => void): (() => void) => {
  const navigation = useAppNavigation();
  return () => onceInView(navigation, way ?? navigation.goBack);
};
