import type { TextKey } from '@/app/localisation/TextKey';
import { type ActiveLoginLink, AuthenticationType } from '@/backend_client';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';

type LoginType = AuthenticationType | undefined;

export const canUsePassword = (loginType: LoginType): boolean =>
  loginType === AuthenticationType.None || loginType === AuthenticationType.LoginLinkAndPassword;

export const canUseLoginLink = (loginType: LoginType): boolean =>
  loginType === AuthenticationType.LoginLink || loginType === AuthenticationType.LoginLinkAndPassword;

/** The greeting for a user who has an account. */
export const getTitleTranslation = (hasPassword: boolean, hasLoginLink: boolean): TextKey => {
  if (!hasPassword) return 'login:welcome-back-with-login-link-title';
  return hasLoginLink ? 'login:welcome-back-with-password-or-link-title' : 'login:welcome-back-with-password-title';
};

/** Whether to send a login link: not if the last one still works and went to the same address. */
export const mustSendLoginLink = (email: string, active: ActiveLoginLink | null | undefined, now?: number): boolean =>
  active?.email.toLowerCase() !== email.toLowerCase() ||
  getRemainingSeconds(active.createdAt, active.lifetimeInMinutes, now) === 0;
