/*
 * Picks the road to a token from the sign-in parameters. Grants that the backend can answer
 * directly are tried first, and only when none fits does the login type choose an outside
 * provider. Failures of either road reach the caller as a rejected promise.
 */
import { getMobileSDK } from '@/app/backend/mobileSdk';
import { type AuthToken, LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';

import type { SsoDetails } from '../state/authenticationSlice';
import { AppleAuthenticationService } from './AppleAuthenticationService';
import { Auth0Service } from './Auth0Service';
import { GoogleAuthenticationService } from './GoogleAuthenticationService';
import type { LoginParams } from './LoginParams';
import { thirdPartyGrant } from './thirdPartyGrant';

/** Exchanges what the user has typed or received for a token; null for any other kind of sign-in. */
const grantOf = ({ grantType, data, loginLinkCode, nonce }: LoginParams): Promise<AuthToken> | null => {
  const sdk = getMobileSDK();
  // A grant type counts only together with its value. "password" without data matches nothing
  // here, ends in null and leaves the choice to the login type.
  if (grantType === LoginGrantTypeEnum.Password && data) return sdk.acquireToken(data.email, data.password);
  if (grantType === LoginGrantTypeEnum.LoginLink && loginLinkCode) return sdk.acquireLoginLinkToken(loginLinkCode);
  if (grantType === LoginGrantTypeEnum.Pin && loginLinkCode) return sdk.acquireOtpCodeToken(loginLinkCode);
  if (grantType === LoginGrantTypeEnum.Nonce && nonce) return sdk.acquireNonceToken(nonce);
  return null;
};

/** Gets a token in the way that the parameters ask for; null when a provider didn't identify the user. */
export const loginServiceProvider = async (
  ssoDetails: SsoDetails | undefined,
  params: LoginParams,
): Promise<AuthToken | null> => {
  const grant = grantOf(params);
  // This tests whether a request was started, not what it answers: a refused password rejects here
  // and doesn't go on to the providers.
  if (grant) return grant;
  switch (params.loginType) {
    case LoginTypeEnum.Auth0:
      if (!ssoDetails) throw new Error('SSO details are required for Auth0 login');
      return new Auth0Service(ssoDetails).login();
    case LoginTypeEnum.Tuvo:
      return params.granTypeToken ? thirdPartyGrant(params.granTypeToken, LoginTypeEnum.Tuvo) : null;
    case LoginTypeEnum.Google:
      return new GoogleAuthenticationService().login();
    case LoginTypeEnum.Apple:
      return new AppleAuthenticationService().login();
    default:
      // Also reached with the login type "password" when no grant matched, for example for a PIN
      // without its code.
      throw new Error('Not implemented');
  }
};
