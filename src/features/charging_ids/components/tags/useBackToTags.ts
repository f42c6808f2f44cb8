import { useAppNavigation } from '@/app/routes/useAppNavigation';

/** Closes everything above the list of cards, unless the user has left the screen meanwhile. */
export const useBackToTags = (): (() => void) => {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.isFocused()) navigation.popTo('RfId');
  };
};
