import { buildConfiguration } from '@brand/buildConfiguration';

import { type AuthToken, LoginTypeEnum } from '@/backend_client';
import { googleIdentity } from '@/platform/identity/googleIdentity';

import { thirdPartyGrant } from './thirdPartyGrant';

export class GoogleAuthenticationService {
  constructor() {
    googleIdentity.configure(buildConfiguration.integrationConfiguration.google.clientId);
  }

  async login(): Promise<AuthToken> {
    // Else a phone takes the account of the last time without asking, though it was refused or is someone else's.
    await googleIdentity.signOut();
    return thirdPartyGrant(await googleIdentity.signIn(), LoginTypeEnum.Google);
  }

  logout(): Promise<void> {
    return googleIdentity.signOut();
  }
}
