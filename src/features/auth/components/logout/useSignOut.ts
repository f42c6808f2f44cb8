import { t } from '@/app/localisation/texts';
import { useToast } from '@/design_system';
import { useLogout } from '../../data/logout/useLogout';

/** Signs out, for a button on a screen; if that isn't possible at the moment, a toast tells. */
export const useSignOut = () => {
  const { showErrorToast } = useToast();
  return useLogout(() => showErrorToast(t('logout:error')));
};
