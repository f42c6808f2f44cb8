import { onceInView } from './onceInView';
import { useAppNavigation } from './useAppNavigation';

/** Goes back, or another `way`, once something is done. A screen that the user has left for another goes when they return to it. */
export const useLeave = (way?: () => void): (() => void) => {
  const navigation = useAppNavigation();
  return () => onceInView(navigation, way ?? navigation.goBack);
};
