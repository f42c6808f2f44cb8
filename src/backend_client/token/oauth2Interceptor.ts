import { isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

import { isBackendAddress } from '../http/isBackendAddress';
import type { OAuth2Client } from './OAuth2Client';

interface BearerRequest extends InternalAxiosRequestConfig {
  /** The sign-in whose token the request carries. */
  signInNumber?: number;
  /** If this try is refused too, the request has failed. */
  isLastTry?: boolean;
}

/**
 * Tells the backend, and no other host, who asks. After a 401 it refreshes the token and sends the request again; once
 * more if the new token came from another tab and is refused too.
 */
export const oauth2Interceptor = (tokenClient: OAuth2Client, http: AxiosInstance): AxiosInstance => {
  const isForBackend = ({ url = '' }: InternalAxiosRequestConfig): boolean =>
    isBackendAddress(url, http.defaults.baseURL ?? '');
  const needsToken = (request: InternalAxiosRequestConfig): boolean =>
    request.url !== tokenClient.getTokenEndpoint() && isForBackend(request);

  http.interceptors.request.use(async (request: BearerRequest) => {
    if (isForBackend(request)) request.headers.set(tokenClient.headers);
    if (!needsToken(request)) return request;
    const token = await tokenClient.getToken();
    if (token === null) return request;
    request.headers.set('Authorization', `Bearer ${token}`);
    request.signInNumber = tokenClient.signInNumber;
    return request;
  });

  http.interceptors.response.use(undefined, async (failure: unknown) => {
    if (!isAxiosError(failure) || failure.response?.status !== 401 || !failure.config) throw failure;
    const request: BearerRequest = failure.config;
    const { signInNumber = tokenClient.signInNumber } = request;
    const isAnotherUsers = signInNumber !== tokenClient.signInNumber;
    if (!tokenClient.token || !needsToken(request) || request.isLastTry || isAnotherUsers) throw failure;
    // If the request went out with an earlier token, it only needs the new one. Another refresh would make that invalid
    // for the requests that are already under way with it.
    const isTokenRefused = request.headers.get('Authorization') === `Bearer ${tokenClient.token.accessToken}`;
    try {
      if (isTokenRefused) await tokenClient.refreshToken();
    } catch {
      throw failure;
    }
    const replay: BearerRequest = { ...request, isLastTry: !tokenClient.isTakenOver };
    return http.request(replay);
  });

  return http;
};
