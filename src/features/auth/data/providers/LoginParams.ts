import type { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';

/** What every road into an account hands to the sign-in. */
export interface LoginParams {
  grantType?: LoginGrantTypeEnum;
  /** For "password". */
  data?: { email: string; password: string };
  /** For "login-link" and "pin": what came by e-mail. */
  loginLinkCode?: string;
  /** For "nonce": what an embedded sign-up page left behind. */
  nonce?: string;
  /** The outside provider of "third-party"; kept as the user's provider, so "password" stands for all other roads. */
  loginType?: LoginTypeEnum | typeof LoginGrantTypeEnum.Password;
  /** The code of the operator's own single sign-on. */
  granTypeToken?: string;
}
