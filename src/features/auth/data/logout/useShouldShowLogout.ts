import { useSettings } from '@/features/operator_settings/data/useSettings';

import { AuthCacheKeys, useLogoutMutation } from '../AuthEndpoints';

/** Whether the goodbye shows, which some operators want after a sign-out. It stays until the user leaves it. */
export const useShouldShowLogout = (): boolean => {
  const [, { isSuccess }] = useLogoutMutation({ fixedCacheKey: AuthCacheKeys.Logout });
  const { auth } = useSettings();
  return isSuccess && Boolean(auth?.isLogoutScreenEnabled);
};
