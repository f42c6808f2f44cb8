import type { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';

/** What each way to sign in hands over. */
export interface LoginParams {
  grantType?: LoginGrantTypeEnum;
  /** For the grant type "password". */
  data?: { email: string; password: string };
  /** For "login-link" and "pin": the code that came by e-mail. */
  loginLinkCode?: string;
  /** For "nonce": the code that an embedded sign-up page has handed over. */
  nonce?: string;
  /** The outside provider of "third-party", stored as the user's provider; "password" stands for all other ways. */
  loginType?: LoginTypeEnum | typeof LoginGrantTypeEnum.Password;
  /** The code of the operator's own single sign-on. */
  granTypeToken?: string;
}
