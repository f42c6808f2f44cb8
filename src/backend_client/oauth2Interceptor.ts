import { isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

import { isBackendAddress } from './isBackendAddress';
import type { OAuth2Client } from './OAuth2Client';

interface BearerRequest extends InternalAxiosRequestConfig {
  /** The sign-in in which the request was first sent. */
  signInNumber?: number;
  isReplay?: boolean;
}

/** Puts the token on every request to the backend, and answers a 401 with one refresh and one replay. */
export const oauth2Interceptor = (tokenClient: OAuth2Client, http: AxiosInstance): AxiosInstance => {
  const { origin } = new URL(tokenClient.getTokenEndpoint());
  const needsToken = ({ url = '' }: InternalAxiosRequestConfig): boolean =>
    url !== tokenClient.getTokenEndpoint() && isBackendAddress(url, origin);

  http.interceptors.request.use(async (request: BearerRequest) => {
    if (!needsToken(request)) return request;
    const token = await tokenClient.getToken();
    if (token !== null) request.headers.set('Authorization', `Bearer ${token}`);
    request.signInNumber = tokenClient.signInNumber;
    return request;
  });

  http.interceptors.response.use(undefined, async (failure: unknown) => {
    const request: BearerRequest | undefined = isAxiosError(failure) ? failure.config : undefined;
    const canReplay =
      isAxiosError(failure) &&
      failure.response?.status === 401 &&
      request &&
      needsToken(request) &&
      !request.isReplay &&
      tokenClient.token &&
      // Another user may have signed in since: the request is not theirs.
      request.signInNumber === tokenClient.signInNumber;
    if (!canReplay) throw failure;
    try {
      await tokenClient.refreshToken();
    } catch {
      throw failure;
    }
    const replay: BearerRequest = { ...request, isReplay: true };
    return http.request(replay);
  });

  return http;
};
