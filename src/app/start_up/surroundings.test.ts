/*
 * Tests three followers that carry outside events into the app: the application state, the
 * reachability of the network and the sign-in of other tabs. Each takes the function that
 * subscribes it as a parameter, so the tests hand in a port and play the events themselves. Fake
 * timers let them step through delays exactly and count the timers that are left after stopping.
 */
import { selectIsAppStateBackToForeground, selectIsOffline } from '@/app/state/genericAppState';
import { createAppStore } from '@/app/store/createAppStore';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { ApplicationState } from '@/platform/application_state/applicationState';
import { launchLink } from '@/platform/incoming_links/launchLink';
import { restartApp } from '@/platform/restart/restartApp';

import { followOtherTabs } from './followOtherTabs';
import { followReachability } from './useConnectionListener';
import { followApplicationState } from './useGlobalAppState';

// They speak to the phone's own modules.
jest.mock('@/platform/reachability/onReachabilityChange', () => ({ onReachabilityChange: jest.fn() }));
jest.mock('@/platform/reachability/probeReachabilityAt', () => ({ probeReachabilityAt: jest.fn() }));
jest.mock('@/platform/restart/restartApp', () => ({ restartApp: jest.fn() }));
jest.mock('@/platform/incoming_links/launchLink', () => ({ launchLink: { clear: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A port whose listener the test calls. */
const port = <Value>() => {
  // Does nothing until onChange replaces it; tell looks the variable up at each call and so
  // reaches the listener given last.
  let listener: (value: Value) => void = () => undefined;
  const unsubscribe = jest.fn();
  return {
    tell: (value: Value) => listener(value),
    unsubscribe,
    onChange: (given: (value: Value) => void) => {
      listener = given;
      return unsubscribe;
    },
  };
};

test('a return to the foreground shows for one turn', () => {
  const store = createAppStore();
  const { tell, onChange, unsubscribe } = port<ApplicationState>();
  const stop = followApplicationState(store.dispatch, onChange);
  const isBack = () => selectIsAppStateBackToForeground(store.getState());

  tell('active');
  expect(isBack()).toBe(false);
  // Both ways of leaving have to count, and the second round shows that the flag can rise again
  // after it fell.
  for (const away of ['background', 'inactive'] as const) {
    tell(away);
    expect(isBack()).toBe(false);
    tell('active');
    expect(isBack()).toBe(true);
    // Advancing by 0 runs timers without delay, which is enough for the flag to fall.
    jest.advanceTimersByTime(0);
    expect(isBack()).toBe(false);
  }
  tell('background');
  stop();
  expect(unsubscribe).toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

test('only a loss of 15 s makes the app offline; it is online again at once', () => {
  const store = createAppStore();
  const { tell, onChange } = port<boolean>();
  const stop = followReachability(store, onChange);
  const isOffline = () => selectIsOffline(store.getState());

  // The loss ends 1 ms before the limit. The minute that follows shows that its countdown was
  // cancelled, not merely late.
  tell(true);
  tell(false);
  jest.advanceTimersByTime(14_999);
  tell(true);
  jest.advanceTimersByTime(60_000);
  expect(isOffline()).toBe(false);

  // A repeated loss must not restart the countdown: 10 s before it and 5 s after it make the 15 s.
  tell(false);
  jest.advanceTimersByTime(10_000);
  tell(false);
  jest.advanceTimersByTime(5_000);
  expect(isOffline()).toBe(true);
  tell(true);
  expect(isOffline()).toBe(false);

  // Stops in the middle of a countdown, which must not outlive the follower.
  tell(false);
  stop();
  expect(jest.getTimerCount()).toBe(0);
});

// The port never speaks here, so the countdown has to begin with the following itself.
test('a network of which the phone says nothing counts as lost', () => {
  const store = createAppStore();
  followReachability(store, port<boolean>().onChange);
  jest.advanceTimersByTime(15_000);
  expect(selectIsOffline(store.getState())).toBe(true);
});

const signedIn = { accessToken: 'a', refreshToken: 'r', expiresAt: 1, signedInAt: 1 };
const guest = { ...signedIn, isGuest: true } as const;

// Each row holds this tab's token, the stored one, and the expected pair of restart and cleared
// link. An unchanged signedInAt marks the same sign-in, even with a new refresh token; going from
// 1 to 2 marks another. The link is kept when a guest or nobody was there before.
test.each([
  ['refreshes the token', signedIn, { ...signedIn, refreshToken: 'next' }, [false, false]],
  ['signs somebody else in', signedIn, { ...signedIn, signedInAt: 2 }, [true, true]],
  ['signs out', signedIn, null, [true, true]],
  ['signs a guest in', guest, { ...signedIn, signedInAt: 2 }, [true, false]],
  ['signs in, and nobody was', null, signedIn, [true, false]],
  ['leaves a sign-in that nobody finished', null, null, [false, false]],
])('another tab %s: whether this one begins anew, and without the link that waited', (_, held, stored, restart) => {
  const { tell, onChange } = port<string>();
  followOtherTabs({ getToken: () => held, setToken: () => {} }, onChange);
  // Comes after the subscription, so that just the calls caused by the event are counted.
  jest.clearAllMocks();
  Storage.clearAllKeys();
  // For null the key stays absent, which is how a sign-out looks to this tab.
  if (stored) Storage.set(StorageKeyEnum.AUTH_TOKEN, stored);
  tell(StorageKeyEnum.AUTH_TOKEN);
  const isLinkGone = jest.mocked(launchLink.clear).mock.calls.length > 0;
  const isRestarted = jest.mocked(restartApp).mock.calls.length > 0;
  expect([isRestarted, isLinkGone]).toEqual(restart);
});
