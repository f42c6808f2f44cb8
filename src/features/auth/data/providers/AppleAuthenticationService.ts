import { type AuthToken, LoginTypeEnum } from '@/backend_client';
import { appleIdentity } from '@/platform/identity/appleIdentity';

import { thirdPartyGrant } from './thirdPartyGrant';

export class AppleAuthenticationService {
  /** Null when Apple doesn't confirm who the user is. */
  async login(): Promise<AuthToken | null> {
    const code = await appleIdentity.signIn();
    return code === null ? null : thirdPartyGrant(code, LoginTypeEnum.Apple);
  }

  /** An app can't sign anyone out of Apple. */
  logout(): Promise<void> {
    return Promise.resolve();
  }
}
