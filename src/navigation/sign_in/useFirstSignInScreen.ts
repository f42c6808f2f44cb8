import type { ScreenName } from '@/app/routes/ScreenName';
import { getInitialRouteName } from '@/features/auth/data/login/getInitialRouteName';
import { useLoginType } from '@/features/auth/data/login/useLoginType';
import { useShouldShowLogout } from '@/features/auth/data/logout/useShouldShowLogout';
import { useOperator } from '@/features/operator_country/data/useOperator';

/** The screen with which the sign-in begins. */
export const useFirstSignInScreen = (): ScreenName => {
  const { shouldSetupOperator } = useOperator();
  const { loginType, ssoProviderType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const shouldShowLogoutScreen = useShouldShowLogout();
  if (shouldSetupOperator) return 'SelectOperatorCountry';
  return getInitialRouteName({
    loginType,
    ssoProviderType,
    createdAtLoginLink,
    lifetimeInMinutes,
    shouldShowLogoutScreen,
  });
};
