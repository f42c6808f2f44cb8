import { type AuthToken, LoginTypeEnum } from '@/backend_client';
import { appleIdentity } from '@/platform/identity/appleIdentity';

import { thirdPartyGrant } from './thirdPartyGrant';

export class AppleAuthenticationService {
  /** Nothing when Apple doesn't vouch for the user. */
  async login(): Promise<AuthToken | null> {
    const code = await appleIdentity.signIn();
    return code === null ? null : thirdPartyGrant(code, LoginTypeEnum.Apple);
  }

  /** An app can't sign anyone out of Apple. */
  logout(): Promise<void> {
    return Promise.resolve();
  }
}
