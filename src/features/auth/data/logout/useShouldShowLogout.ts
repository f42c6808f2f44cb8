import { useSettings } from '@/features/operator_settings/data/useSettings';

import { AuthCacheKeys, useLogoutMutation } from '../AuthEndpoints';

/** Some operators have a screen of its own say goodbye; it stays until the user leaves it. */
export const useShouldShowLogout = (): boolean => {
  const [, { isSuccess }] = useLogoutMutation({ fixedCacheKey: AuthCacheKeys.Logout });
  const { auth } = useSettings();
  return isSuccess && Boolean(auth?.isLogoutScreenEnabled);
};
