/*
 * Sends hand-made failures through the app's store and checks when the middleware takes one for a
 * lost session. That needs a 401, an endpoint other than a sign-in, a client without a token and
 * no loss already noted.
 */
import { getMobileSDK, initializeMobileSDK } from '@/app/backend/mobileSdk';
import { selectErrorsState } from '@/app/state/globalErrors';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { selectIsAuthenticated, setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { pushUser } from '@/platform/push_notifications/pushUser';

import { createAppStore } from './createAppStore';

/**
 * Has just the fields the middleware reads; it doesn't look at the action's type.
 */
const failure = (status: unknown, endpointName = 'getProfile') => ({
  type: 'api/executeQuery/rejected',
  payload: { message: '', response: { status, data: null } },
  meta: { arg: { endpointName } },
});

/**
 * The stored theme shows whether the sign-out has also emptied the device's storage.
 */
const signedIn = () => {
  const store = createAppStore();
  store.dispatch(setIsAuthenticated(true));
  Storage.set(StorageKeyEnum.USER_THEME, 'DARK');
  return store;
};

// Has to stay ahead of the `describe` below, whose `beforeAll` creates the client.
test('before there is a client, nothing happens', () => {
  const store = signedIn();
  store.dispatch(failure(401));
  expect(selectIsAuthenticated(store.getState())).toBe(true);
});

describe('with a client', () => {
  beforeAll(initializeMobileSDK);
  beforeEach(() => getMobileSDK().removeToken());

  test.each([
    ['a refusal without a token', 401, 'getProfile', true],
    ['the status as text', '401', 'getProfile', true],
    ['a mistyped password', 401, 'login', false],
    ['another failure', 403, 'getProfile', false],
    ['no answer', undefined, 'getProfile', false],
  ])('%s', (_, status, endpoint, isLost) => {
    const store = signedIn();
    // Spying again on the same method returns the existing spy, so the calls of earlier rows have
    // to be cleared.
    const leavePush = jest.spyOn(pushUser, 'logOut').mockClear();
    store.dispatch(failure(status, endpoint));
    expect(leavePush).toHaveBeenCalledTimes(isLost ? 1 : 0);
    expect(selectErrorsState(store.getState()).userUnAuth ?? false).toBe(isLost);
    expect(selectIsAuthenticated(store.getState())).toBe(!isLost);
    expect(Storage.getKey(StorageKeyEnum.USER_THEME)).toBe(isLost ? null : 'DARK');
  });

  test('a refusal signs nobody out while the client still holds the token', () => {
    const store = signedIn();
    getMobileSDK().setToken({ accessToken: 'a', refreshToken: 'r', expiresAt: 0 });
    store.dispatch(failure(401));
    expect(selectIsAuthenticated(store.getState())).toBe(true);
  });

  test('a lost session signs out once, and that of the next user does so again', () => {
    const store = signedIn();
    store.dispatch(failure(401));
    // Signs in without clearing `userUnAuth`, so the second 401 is passed over. Only
    // `setAuthenticated` below makes the next loss count.
    store.dispatch(setIsAuthenticated(true));
    store.dispatch(failure(401));
    expect(selectIsAuthenticated(store.getState())).toBe(true);
    const token = { accessToken: 'b', refreshToken: 's', expiresAt: 0 };
    AuthenticationService.setAuthenticated(token, store.dispatch, 'password');
    // While the client held this token, the last refusal would be ignored.
    getMobileSDK().removeToken();
    store.dispatch(failure(401));
    expect(selectIsAuthenticated(store.getState())).toBe(false);
  });
});
