import { useAppNavigation } from './useAppNavigation';

/** Goes back once something is done, unless the user has left the screen meanwhile. */
export const useLeave = (): (() => void) => {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
};
