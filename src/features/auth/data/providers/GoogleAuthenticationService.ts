import { buildConfiguration } from '@brand/buildConfiguration';

import { type AuthToken, LoginTypeEnum } from '@/backend_client';
import { googleIdentity } from '@/platform/identity/googleIdentity';

import { thirdPartyGrant } from './thirdPartyGrant';

const chooseAccount = async (): Promise<string> => {
  // Else a phone reuses the last account without asking, even if it was refused or is someone else's.
  await googleIdentity.signOut();
  return googleIdentity.signIn();
};

export class GoogleAuthenticationService {
  constructor() {
    googleIdentity.configure(buildConfiguration.integrationConfiguration.google.clientId);
  }

  login(): Promise<AuthToken> {
    return thirdPartyGrant(chooseAccount(), LoginTypeEnum.Google);
  }

  logout(): Promise<void> {
    return googleIdentity.signOut();
  }
}
