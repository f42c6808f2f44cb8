import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';

/** Closes everything above the list of cards. */
export const useBackToTags = (): (() => void) => {
  const navigation = useAppNavigation();
  return useLeave(() => navigation.popTo('RfId'));
};
