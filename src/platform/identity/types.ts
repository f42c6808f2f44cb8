/** The `code` of the error when the user closes the Auth0 page. */
export const AUTH0_USER_CANCELLED_ERROR = 'a0.session.user_cancelled';

export class IdentityError extends Error {
  constructor(
    message: string,
    readonly code: string,
  ) {
    super(message);
  }
}

export interface GoogleIdentity {
  /** `clientId`: the operator's at Google. Call it before anything else. */
  configure(clientId: string | undefined): void;
  /** Lets the user choose an account; resolves to an access token. */
  signIn(): Promise<string>;
  /** Ends a `signIn` that still waits for the user. */
  giveUp(): void;
  signOut(): Promise<void>;
}

export interface AppleIdentity {
  /** Resolves to an authorisation code, or to nothing when Apple doesn't vouch for the user. */
  signIn(): Promise<string | null>;
}

export interface Auth0Tenant {
  domain: string;
  clientId: string;
}

export interface Auth0Identity {
  /** Asks the user to sign in anew, whoever was there before; resolves to all that Auth0 answers. */
  signIn(tenant: Auth0Tenant): Promise<object>;
}
