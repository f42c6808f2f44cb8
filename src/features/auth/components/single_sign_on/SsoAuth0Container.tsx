import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { ScreenContainerViewRestricted } from '@/shared/screen_container/ScreenContainerViewRestricted';
import { useOnArrival } from '@/shared/screen_container/useOnArrival';

import { useLogin } from '../../data/login/useLogin';
import { selectSsoInProgress } from '../../data/state/authenticationSlice';

/** Opens the identity provider's own page at once. A user who closes that page goes on as a guest. */
export const SsoAuth0Container = () => {
  const isInView = useIsFocused();
  const { login, error } = useLogin();
  const signIn = useCallback(
    () => void login({ grantType: LoginGrantTypeEnum.ThirdParty, loginType: LoginTypeEnum.Auth0 }),
    [login],
  );
  // Waits while a link has opened another screen above this one, and while that screen's own sign-in runs.
  useOnArrival(signIn, !useAppSelector(selectSsoInProgress));

  return (
    <ScreenContainerViewRestricted
      style={{ flex: 1 }}
      showErrorComponent={error !== null}
      // The error page also calls this by itself once the network is back.
      onErrorRetry={isInView ? signIn : undefined}
    >
      <LoadingOverlay />
    </ScreenContainerViewRestricted>
  );
};
