import { useCallback, useEffect, useEffectEvent } from 'react';

import { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { ScreenContainerViewRestricted } from '@/shared/screen_container/ScreenContainerViewRestricted';

import { useLogin } from '../../data/login/useLogin';

/** Opens the identity provider's own page at once. Who closes that page goes on as a guest. */
export const SsoAuth0Container = () => {
  const { login, error } = useLogin();
  const signIn = useCallback(
    () => void login({ grantType: LoginGrantTypeEnum.ThirdParty, loginType: LoginTypeEnum.Auth0 }),
    [login],
  );
  const signInAtFirst = useEffectEvent(signIn);
  useEffect(() => signInAtFirst(), []);

  return (
    <ScreenContainerViewRestricted style={{ flex: 1 }} showErrorComponent={error !== null} onErrorRetry={signIn}>
      <LoadingOverlay />
    </ScreenContainerViewRestricted>
  );
};
