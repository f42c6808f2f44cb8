import axios from 'axios';

import { decodeAnswer } from '../http/decodeAnswer';
import { HttpError, isHttpError } from '../http/HttpError';
import { sentOnce } from '../http/sentOnce';
import type { TermConsentMap } from '../records/content';
import type { TokenAnswer } from '../records/start_up';

export interface AuthToken {
  accessToken: string;
  refreshToken: string;
  /** Milliseconds since the epoch. */
  expiresAt: number;
  /** The same from the sign-in to the sign-out, however often the token is refreshed. */
  signedInAt?: number;
  isGuest?: true;
}

export interface OAuth2Config {
  tokenEndpoint: string;
  registerEndpoint: string;
  clientId: string;
  clientSecret: string;
}

export type NewTokenHandler = (token: AuthToken) => Promise<void>;

const hasStatus = (failure: unknown, statuses: number[]): boolean =>
  isHttpError(failure) && statuses.includes(failure.response?.status ?? 0);

/** Obtains, holds and refreshes the user's token. */
export class OAuth2Client {
  /** How many refreshes were refused with 401 since the last one that succeeded or was given up. */
  refreshRetryCount = 0;
  MAX_REFRESH_RETRIES = 5;
  /** Milliseconds. */
  RETRY_DELAY_BASE = 1000;
  isRefreshing = false;
  refreshPromise: Promise<AuthToken> | null = null;

  /** Sent with every token request and with every request to the backend's own host. */
  readonly headers: Record<string, string> = {};

  /** Changes whenever another user's token, or none, takes the place of the held one. */
  signInNumber = 0;
  private heldToken: AuthToken | null;
  /** The token taken over from another tab. The backend may refuse it like the one before. */
  private takenOver?: AuthToken;
  /** Refresh tokens that this tab has used up. On a full device, one of them is still what is stored. */
  private readonly spentHere = new Set<string>();
  /** The number of the latest sign-in attempt: only its token is still wanted. */
  private grantNumber = 0;
  private mayBeGone = false;
  /** Ends the pause between two tries of a refresh, for when the user signs out. */
  private endPause?: () => void;
  private readonly http = axios.create({ timeout: 60_000, transformResponse: decodeAnswer });

  constructor(
    readonly config: OAuth2Config,
    token?: AuthToken | null,
    private readonly onNewTokenHandler?: NewTokenHandler,
    private readonly readStoredToken: () => AuthToken | null = () => null,
  ) {
    this.heldToken = token ?? null;
  }

  get token(): AuthToken | null {
    return this.heldToken;
  }

  set token(token: AuthToken | null) {
    if (token?.refreshToken !== this.heldToken?.refreshToken) {
      this.signInNumber += 1;
      this.isRefreshing = false;
      this.refreshPromise = null;
      this.endPause?.();
    }
    this.heldToken = token;
  }

  get isTakenOver(): boolean {
    return this.takenOver !== undefined && this.takenOver.accessToken === this.heldToken?.accessToken;
  }

  async getToken(): Promise<string | null> {
    if (this.token && this.token.expiresAt <= Date.now()) await this.refreshToken();
    return this.token?.accessToken ?? null;
  }

  getTokenEndpoint(): string {
    return this.config.tokenEndpoint;
  }

  /** Only one refresh runs at a time; calls that come meanwhile share its outcome. */
  async refreshToken(): Promise<AuthToken> {
    if (this.isRefreshing && this.refreshPromise) return this.refreshPromise;
    const refresh = this._performTokenRefresh();
    this.isRefreshing = true;
    this.refreshPromise = refresh;
    try {
      return await refresh;
    } finally {
      if (this.refreshPromise === refresh) {
        this.isRefreshing = false;
        this.refreshPromise = null;
      }
    }
  }

  /**
   * For work after which the backend may no longer know the user: a refresh that is refused twice then ends the
   * sign-in. One refusal isn't enough, as another tab may just have refreshed the token and not stored it yet.
   */
  async believingRefusals<Answer>(work: () => Promise<Answer>): Promise<Answer> {
    this.refreshRetryCount = 0;
    this.mayBeGone = true;
    try {
      return await work();
    } finally {
      this.mayBeGone = false;
    }
  }

  /** Fails without storing anything if the user signs out, or another one signs in, before the answer is there. */
  async _performTokenRefresh(): Promise<AuthToken> {
    const signIn = this.signInNumber;
    const stopIfSignInEnded = (): void => {
      if (signIn !== this.signInNumber) throw this.signInEnded();
    };
    let guestRefusal: unknown;
    while (this.token) {
      let token = this.refreshedElsewhere();
      try {
        token ??= await this.requestToken(
          this.config.tokenEndpoint,
          guestRefusal
            ? this.guestGrant(this.headers['x-operator-country'] ?? '')
            : { ...this.credentials, grant_type: 'refresh_token', refresh_token: this.token.refreshToken },
        );
        stopIfSignInEnded();
      } catch (failure) {
        stopIfSignInEnded();
        if (guestRefusal && hasStatus(failure, [400, 401])) {
          this.token = null;
          throw guestRefusal;
        }
        // A guest can't sign in again, but the backend knows their device, and gives the same guest a new token.
        if (this.token.isGuest && hasStatus(failure, [401])) {
          guestRefusal = failure;
          continue;
        }
        await this.waitAfterRefusal(failure);
        stopIfSignInEnded();
        continue;
      }
      this.refreshRetryCount = 0;
      token = { ...this.token, ...token };
      this.replace(token);
      await this.onNewTokenHandler?.(token);
      stopIfSignInEnded();
      return token;
    }
    throw this.signInEnded();
  }

  setInternalAppVersion(version: string): void {
    this.headers['X-Internal-App-Version'] = version;
  }

  setBundleId(bundleId: string): this {
    this.headers['x-mobile-app-bundle-id'] = bundleId;
    return this;
  }

  setPlatform(platform: string): this {
    this.headers['X-Platform'] = platform;
    return this;
  }

  setOperatorCountry(country: string): this {
    this.headers['x-operator-country'] = country;
    return this;
  }

  debugServer(): void {
    this.headers['Cookie'] = 'XDEBUG_SESSION=1';
  }

  acquireToken(username: string, password: string): Promise<AuthToken> {
    return this.grant({ ...this.credentials, username, password, grant_type: 'password' });
  }

  acquireLoginLinkToken(token: string): Promise<AuthToken> {
    return this.grant({ ...this.credentials, grant_type: 'login-link', token });
  }

  acquireOtpCodeToken(pin: string): Promise<AuthToken> {
    return this.grant({ ...this.credentials, grant_type: 'pin', pin });
  }

  /** A guest's token never replaces one that came while the guest's was asked for. */
  async acquireAdHocToken(operatorCountry: string): Promise<AuthToken> {
    const signIn = this.signInNumber;
    const token = await this.requestToken(this.config.tokenEndpoint, this.guestGrant(operatorCountry));
    if (signIn !== this.signInNumber) throw this.signInEnded();
    return this.hold({ ...token, isGuest: true });
  }

  acquireNonceToken(nonce: string): Promise<AuthToken> {
    return this.grant({ ...this.credentials, grant_type: 'nonce', nonce });
  }

  register(
    email: string,
    password: string,
    operatorCountry: string | undefined,
    terms: TermConsentMap | undefined,
    locale: string,
  ): Promise<AuthToken> {
    const body = { ...this.credentials, email, password, operatorCountry, terms, locale };
    return this.grant(body, this.config.registerEndpoint);
  }

  /** `token` may be a promise, as the user's provider may still be asking them. */
  loginGrantType(
    token: string | Promise<string>,
    grant_type: string,
    type: string,
    operatorCountry: string,
  ): Promise<AuthToken> {
    const body = async () => ({ token: await token, ...this.credentials, grant_type, type, operatorCountry });
    return this.grant(body());
  }

  /** The user has left the sign-in: a token that still comes is dropped. */
  giveUpGrant(): void {
    this.grantNumber += 1;
  }

  setDeviceId(deviceId: string): void {
    this.headers['x-device-id'] = deviceId;
  }

  private get credentials(): { client_id: string; client_secret: string } {
    return { client_id: this.config.clientId, client_secret: this.config.clientSecret };
  }

  private guestGrant(operatorCountry: string): object {
    return { ...this.credentials, grant_type: 'ad-hoc', unique_for_device: true, operatorCountry };
  }

  /**
   * A browser's tabs share one sign-in. When another tab has refreshed the token, the new one serves here too, and the
   * refresh token held here is used up. If the other tab's token has expired as well, that one is refreshed. Which
   * token is newer can't be told by their times, as the clock may have been set meanwhile.
   */
  private refreshedElsewhere(): AuthToken | null {
    const [held, stored] = [this.heldToken, this.readStoredToken()];
    if (!held || !stored || stored.signedInAt !== held.signedInAt) return null;
    if (stored.refreshToken === held.refreshToken || this.spentHere.has(stored.refreshToken)) return null;
    this.replace(stored);
    this.takenOver = stored;
    return stored.expiresAt > Date.now() ? stored : null;
  }

  private replace(next: AuthToken): void {
    if (this.heldToken && this.heldToken.refreshToken !== next.refreshToken)
      this.spentHere.add(this.heldToken.refreshToken);
    this.heldToken = next;
  }

  /** Throws `failure` when there is nothing more to try. */
  private async waitAfterRefusal(failure: unknown): Promise<void> {
    if (!hasStatus(failure, [401])) throw failure;
    this.refreshRetryCount += 1;
    if (this.refreshRetryCount >= (this.mayBeGone ? 2 : this.MAX_REFRESH_RETRIES)) {
      this.token = null;
      this.refreshRetryCount = 0;
      throw failure;
    }
    const delay = this.RETRY_DELAY_BASE * 2 ** (this.refreshRetryCount - 1);
    await new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, delay);
      this.endPause = () => {
        clearTimeout(timer);
        resolve();
      };
    });
  }

  private async grant(body: object | Promise<object>, address = this.config.tokenEndpoint): Promise<AuthToken> {
    this.grantNumber += 1;
    const grant = this.grantNumber;
    const stopIfGivenUp = (): void => {
      if (grant !== this.grantNumber) throw this.signInEnded();
    };
    const asked = await body;
    stopIfGivenUp();
    const token = await this.requestToken(address, asked);
    stopIfGivenUp();
    return this.hold(token);
  }

  private async hold(answer: AuthToken): Promise<AuthToken> {
    const token = { ...answer, signedInAt: Date.now() };
    this.token = token;
    this.refreshRetryCount = 0;
    await this.onNewTokenHandler?.(token);
    return token;
  }

  private async requestToken(address: string, body: object): Promise<AuthToken> {
    const settings = { headers: this.headers };
    const isOnce = address === this.config.registerEndpoint;
    try {
      const { data, status } = await this.http.post<Partial<TokenAnswer> | null>(
        address,
        body,
        isOnce ? sentOnce(settings) : settings,
      );
      const { access_token: accessToken, refresh_token: refreshToken, expires_in: lifetime } = data ?? {};
      if (accessToken && refreshToken && lifetime !== undefined) {
        return { accessToken, refreshToken, expiresAt: Date.now() + lifetime * 1000 };
      }
      throw new HttpError('The answer holds no token', {
        code: 'ERR_BAD_RESPONSE',
        config: { method: 'post', url: address },
        response: { status, headers: {}, data: undefined },
      });
    } catch (failure) {
      throw HttpError.from(failure);
    }
  }

  private signInEnded(): HttpError {
    return new HttpError('The user signed out, or in anew, before the token came', {
      code: 'ERR_CANCELED',
      config: { method: 'post', url: this.config.tokenEndpoint },
    });
  }
}
