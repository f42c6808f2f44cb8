import { ScreenName } from '@/app/routes/ScreenName';
import { AuthenticationType, SsoTypeEnum } from '@/backend_client';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';

interface WayIn {
  loginType?: AuthenticationType;
  ssoProviderType?: SsoTypeEnum;
  createdAtLoginLink?: string;
  lifetimeInMinutes?: number;
  shouldShowLogoutScreen?: boolean;
}

/** The first screen of a user who is not signed in. */
export const getInitialRouteName = (
  { loginType, ssoProviderType, createdAtLoginLink, lifetimeInMinutes, shouldShowLogoutScreen }: WayIn,
  now?: number,
): ScreenName => {
  if (shouldShowLogoutScreen) return ScreenName.Logout;
  if (loginType === AuthenticationType.LoginLink && getRemainingSeconds(createdAtLoginLink, lifetimeInMinutes, now)) {
    return ScreenName.LoginLinkConfirmation;
  }
  if (loginType === AuthenticationType.Sso) {
    if (ssoProviderType === SsoTypeEnum.Auth0) return ScreenName.SsoAuth0Login;
    if (ssoProviderType === SsoTypeEnum.Tuvo) return ScreenName.SsoTuvoLogin;
  }
  return ScreenName.Login;
};
