import type { Dispatch, Middleware, UnknownAction } from '@reduxjs/toolkit';

import { getMobileSDK } from '@/app/backend/mobileSdk';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { selectErrorsState, setUserUnAuth } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import type { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

interface Failure {
  payload?: { response?: { status?: unknown } | null } | null;
  meta?: { arg?: { endpointName?: string } };
}

/** When one of these is refused, the user has mistyped a password, not lost a session. */
const SIGN_IN_ENDPOINTS = new Set<string>([
  'login',
  'adHocLogin',
  'register',
] satisfies (keyof typeof AuthEndpoints.endpoints)[]);

const isRefusal = ({ payload, meta }: Failure): boolean =>
  Number(payload?.response?.status) === 401 && !SIGN_IN_ENDPOINTS.has(meta?.arg?.endpointName ?? '');

/**
 * Signs the user out when the backend refuses a request and the client has given up its token. While it still holds
 * one, the refusal had another cause.
 */
export const rtkQueryErrorMiddleware: Middleware<object, RootState, AppDispatch & Dispatch<UnknownAction>> =
  (store) => (next) => (action) => {
    try {
      if (
        isRefusal(action as Failure) &&
        !selectErrorsState(store.getState()).userUnAuth &&
        !getMobileSDK().getToken()
      ) {
        store.dispatch(setUserUnAuth());
        store.dispatch(AuthenticationService.resetAppState());
      }
    } catch {
      // Without a client nobody is signed in; and nothing may hold the action up.
    }
    return next(action);
  };
