/*
 * Signs a user in through an Auth0 tenant and exchanges the resulting credentials for a token of
 * the backend. The tenant is fixed when the service is made, and breadcrumbs mark how far a
 * sign-in got before a crash.
 */
import { type AuthToken, LoginTypeEnum } from '@/backend_client';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { auth0Identity } from '@/platform/identity/auth0Identity';
import type { Auth0Tenant } from '@/platform/identity/types';

import type { SsoDetails } from '../state/authenticationSlice';
import { thirdPartyGrant } from './thirdPartyGrant';

export { AUTH0_USER_CANCELLED_ERROR } from '@/platform/identity/types';

export class Auth0Service {
  private readonly tenant: Auth0Tenant;

  constructor({ loginUrl, clientId }: Pick<SsoDetails, 'loginUrl' | 'clientId'>) {
    if (!clientId) throw new Error('No sso details to init auth0 client. Missing clientId');
    this.tenant = { domain: loginUrl, clientId };
  }

  async login(): Promise<AuthToken> {
    // Handed over as a promise that is still pending, so the grant is already under way while the
    // user signs in.
    const token = await thirdPartyGrant(this.askForCredentials(), LoginTypeEnum.Auth0);
    crashReporter.leaveBreadcrumb('Auth0 - SDK token provided');
    return token;
  }

  private async askForCredentials(): Promise<string> {
    crashReporter.leaveBreadcrumb('Auth0 - login started');
    const credentials = await auth0Identity.signIn(this.tenant);
    crashReporter.leaveBreadcrumb('Auth0 - response returned');
    // The grant takes a string, so the credentials travel as JSON.
    return JSON.stringify(credentials);
  }
}
