import { useAppNavigation } from './useAppNavigation';
import { useOnceInView } from './useOnceInView';

/** Goes back once something is done. A screen that the user has left for another goes when they return to it. */
export const useLeave = (): (() => void) => {
  const navigation = useAppNavigation();
  return useOnceInView(() => navigation.goBack());
};
