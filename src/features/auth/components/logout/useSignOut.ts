import { t } from '@/app/localisation/texts';
import { useToast } from '@/design_system';
import { useLogout } from '../../data/logout/useLogout';

/** The way out of the account for a screen: it tells the user when there is none at the moment. */
export const useSignOut = () => {
  const { showErrorToast } = useToast();
  return useLogout(() => showErrorToast(t('logout:error')));
};
