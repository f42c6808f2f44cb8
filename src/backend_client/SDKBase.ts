/*
 * Joins an axios instance, an OAuth2 client and an optional realtime client into one object. The
 * methods named after HTTP verbs all end in `request`, which builds the address, sends through
 * axios, compares the clock after a POST and turns whatever fails into an HttpError. The token
 * lives in the OAuth2 client alone; the interceptor links it to the axios instance, and new tokens
 * are passed on to the realtime headers and to the caller's `saveToken`. Realtime calls have no
 * effect until `setUpBroadcastUpdates` has run.
 */
import axios, { type AxiosInstance } from 'axios';

import type { Method } from './endpoints/endpoint';
import { backendClock } from './http/backendClock';
import { decodeAnswer } from './http/decodeAnswer';
import { HttpError } from './http/HttpError';
import { sentOnce } from './http/sentOnce';
import { throttlePlugin, type ThrottleOptions } from './http/throttlePlugin';
import { withQuery } from './http/withQuery';
import { BroadcastUpdates, type RealtimeSettings } from './realtime/BroadcastUpdates';
import { type AuthToken, type NewTokenHandler, OAuth2Client, type OAuth2Config } from './token/OAuth2Client';
import { oauth2Interceptor } from './token/oauth2Interceptor';

export interface RequestOptions {
  params?: Readonly<Record<string, unknown>>;
  headers?: Record<string, string>;
  /**
   * For `get`, `delete` and `options` this is the way to send a body. `post`, `put` and `patch`
   * replace it with their own `body` argument, even when that is undefined.
   */
  data?: unknown;
  /** Milliseconds, 60000 when absent. */
  timeout?: number;
  /** The request mustn't be repeated on its way. */
  isOnce?: boolean;
}

/**
 * The two client members are required; the rest of the configuration is optional, because the
 * constructor brings defaults for the endpoints.
 */
type Credentials = Pick<OAuth2Config, 'clientId' | 'clientSecret'> & Partial<OAuth2Config>;

/** Speaks HTTP with the backend at `endpoint`, and holds the user's token and the realtime client. */
export class SDKBase {
  readonly oauth2Client: OAuth2Client;
  private broadcastUpdates: BroadcastUpdates | null = null;
  private readonly http: AxiosInstance;

  constructor(
    readonly endpoint: string,
    credentials: Credentials,
    token?: AuthToken | null,
    private readonly saveToken?: NewTokenHandler,
    /** Reads the token that is saved by now: another tab may have refreshed it. */
    readSavedToken?: () => AuthToken | null,
  ) {
    // `credentials` is spread last, so an endpoint given there replaces the default. A member that
    // is present but undefined replaces it too.
    this.oauth2Client = new OAuth2Client(
      {
        tokenEndpoint: `${endpoint}/api/v1/app/oauth/token`,
        registerEndpoint: `${endpoint}/api/v1/app/profile/register`,
        ...credentials,
      },
      token,
      async (newToken) => {
        // Set before the saving is awaited, so the realtime client gets the new token even if
        // saving is slow or fails.
        this.setRealtimeHeaders(newToken);
        await this.saveToken?.(newToken);
      },
      readSavedToken,
    );
    this.http = axios.create({
      baseURL: `${endpoint}/api/v1`,
      timeout: 60_000,
      transformResponse: decodeAnswer,
      // Else each request to the page's own host first waits for the browser to look for this cookie.
      xsrfCookieName: '',
    });
    this.http.interceptors.request.use((request) => {
      // Forms sent with other methods keep the header they have. The boundary isn't named here; it
      // is added when the form is encoded.
      const hasForm = request.data instanceof FormData && ['patch', 'put', 'post'].includes(request.method ?? '');
      if (hasForm) request.headers.setContentType('multipart/form-data');
      return request;
    });
    // Axios runs request interceptors in reverse order of registration, so one that is added here
    // runs before the one above.
    oauth2Interceptor(this.oauth2Client, this.http);
  }

  /**
   * The realtime headers hold their own copy of the access token, so they have to be renewed along
   * with the client's token.
   */
  setToken(token: AuthToken | null): void {
    this.oauth2Client.token = token;
    if (token) this.setRealtimeHeaders(token);
  }

  removeToken(): void {
    this.oauth2Client.token = null;
  }

  acquireToken(...credentials: Parameters<OAuth2Client['acquireToken']>): Promise<AuthToken> {
    return this.oauth2Client.acquireToken(...credentials);
  }

  acquireLoginLinkToken(token: string): Promise<AuthToken> {
    return this.oauth2Client.acquireLoginLinkToken(token);
  }

  acquireOtpCodeToken(pin: string): Promise<AuthToken> {
    return this.oauth2Client.acquireOtpCodeToken(pin);
  }

  acquireAdHocToken(operatorCountry: string): Promise<AuthToken> {
    return this.oauth2Client.acquireAdHocToken(operatorCountry);
  }

  acquireNonceToken(nonce: string): Promise<AuthToken> {
    return this.oauth2Client.acquireNonceToken(nonce);
  }

  register(...account: Parameters<OAuth2Client['register']>): Promise<AuthToken> {
    return this.oauth2Client.register(...account);
  }

  loginGrantType(...grant: Parameters<OAuth2Client['loginGrantType']>): Promise<AuthToken> {
    return this.oauth2Client.loginGrantType(...grant);
  }

  giveUpGrant(): void {
    this.oauth2Client.giveUpGrant();
  }

  /** The token as it is held, even if it has expired. */
  getToken(): AuthToken | null {
    return this.oauth2Client.token;
  }

  /**
   * Kept in the defaults of the axios instance, so this header goes to other hosts too. The values
   * of the setters below are handed to the OAuth2 client instead, and stay with the backend.
   */
  setLanguage(language: string): this {
    this.http.defaults.headers.common['Accept-Language'] = language;
    return this;
  }

  setInternalAppVersion(version: string): this {
    this.oauth2Client.setInternalAppVersion(version);
    return this;
  }

  setDeviceId(deviceId: string): this {
    this.oauth2Client.setDeviceId(deviceId);
    return this;
  }

  setPlatform(platform: string): this {
    this.oauth2Client.setPlatform(platform);
    return this;
  }

  setBundleId(bundleId: string): this {
    this.oauth2Client.setBundleId(bundleId);
    return this;
  }

  setOperatorCountry(country: string): this {
    this.oauth2Client.setOperatorCountry(country);
    return this;
  }

  debugServer(): void {
    this.oauth2Client.debugServer();
  }

  /**
   * Clients made by `until` share this axios instance, so they are throttled as well.
   */
  throttleRequest(options?: ThrottleOptions): this {
    throttlePlugin(this.http, options);
    return this;
  }

  /** This client for work that ends with `signal`: from then on it sends nothing, and drops answers that come late. */
  until(signal: AbortSignal): this {
    // The new object inherits everything from this client, including the token and the axios
    // instance, and replaces `request` alone. The verb methods call `this.request`, so on the new
    // object they reach the replacement.
    const limited = Object.create(this) as this;
    // In this arrow function `this` is the client that `until` was called on. Limits therefore add
    // up: `until(a).until(b)` checks both signals.
    limited.request = async (method, url, options) => {
      const stopIfEnded = () => {
        if (signal.aborted)
          throw new HttpError('Nobody waits for it any more', { code: 'ERR_CANCELED', config: { method, url } });
      };
      // Checked twice: before sending, so that nothing goes out after the end, and again after the
      // answer, because the signal isn't passed to axios and a request under way runs to its end.
      stopIfEnded();
      const answer = await this.request(method, url, options);
      stopIfEnded();
      return answer;
    };
    return limited;
  }

  get(address: string, options?: RequestOptions): Promise<unknown> {
    return this.request('get', address, options);
  }

  delete(address: string, options?: RequestOptions): Promise<unknown> {
    return this.request('delete', address, options);
  }

  options(address: string, options?: RequestOptions): Promise<unknown> {
    return this.request('options', address, options);
  }

  /**
   * `data` comes after the spread, so `body` wins over a `data` in the options.
   */
  post(address: string, body?: unknown, options?: RequestOptions): Promise<unknown> {
    return this.request('post', address, { ...options, data: body });
  }

  put(address: string, body?: unknown, options?: RequestOptions): Promise<unknown> {
    return this.request('put', address, { ...options, data: body });
  }

  patch(address: string, body?: unknown, options?: RequestOptions): Promise<unknown> {
    return this.request('patch', address, { ...options, data: body });
  }

  setUpBroadcastUpdates(settings: RealtimeSettings): void {
    // The former client is disconnected first, otherwise its connection would live on with nothing
    // here referring to it.
    this.broadcastUpdates?.disconnect();
    this.broadcastUpdates = new BroadcastUpdates(settings);
    // A private channel is silently refused when the token has run out. This request notices that, and refreshes it.
    this.broadcastUpdates.onComeback(async () => {
      // Without a token there is nothing to refresh, so no request is made.
      if (this.getToken()) await this.get('/app/profile');
    });
  }

  getBroadcastUpdates(): BroadcastUpdates | null {
    return this.broadcastUpdates;
  }

  enableDebug(isEnabled: boolean): void {
    this.broadcastUpdates?.enableDebug(isEnabled);
  }

  /** `address`: a path below "/api/v1", or a full address. */
  private async request(method: Method, address: string, options: RequestOptions = {}): Promise<unknown> {
    // `params` and `isOnce` are taken out because axios isn't to see them: `withQuery` writes the
    // query into the address, and `sentOnce` marks the request.
    const { params, isOnce, ...rest } = options;
    const request = { ...rest, method, url: withQuery(address, params) };
    // Read before the request leaves, so that the comparison can tell the time of sending from
    // that of the answer.
    const sentAt = Date.now();
    try {
      const answer = await this.http.request<unknown>(isOnce ? sentOnce(request) : request);
      // Answers to other methods may come from a cache, with the date when they were first sent.
      if (method === 'post') backendClock.compare(answer.headers['date'], sentAt);
      return answer.data;
    } catch (failure) {
      // Covers the whole block, so callers meet one kind of error whether the sending, the
      // decoding or the comparison of clocks failed.
      throw HttpError.from(failure);
    }
  }

  /**
   * Does nothing while there is no realtime client. Both ways to a new token, the OAuth2 client's
   * callback and `setToken`, come through here.
   */
  private setRealtimeHeaders({ accessToken }: AuthToken): void {
    this.broadcastUpdates?.setHeaders({
      Authorization: `Bearer ${accessToken}`,
      'X-Endpoint': `${this.endpoint}/api/v1`,
    });
  }
}
