import { buildConfiguration } from '@brand/buildConfiguration';
import { act } from 'react-test-renderer';

import { api } from '@/app/cache/api';
import { navigateTo } from '@/app/routes/navigateTo';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { pushClient } from '@/platform/push_notifications/pushClient';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { initializePushNotifications } from './initializePushNotifications';
import { registerListeners } from './listeners';
import { PermissionStatus } from './PushNotificationsStorage';
import { requestPermission } from './requestPermission';
import { useInitializePushNotifications } from './useInitializePushNotifications';

jest.mock('@/app/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/features/operator_settings/data/useSettings', () => ({ useSettings: () => ({ notifications: true }) }));

const KEY = StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS;

test.each([
  [null, true, 1, PermissionStatus.Authorized],
  [PermissionStatus.NotDetermined, false, 1, PermissionStatus.Denied],
  [PermissionStatus.Denied, true, 0, PermissionStatus.Denied],
  [PermissionStatus.Authorized, false, 0, PermissionStatus.Authorized],
])('with %j kept, an answer of %s is asked for %i times', async (kept, answer, times, expected) => {
  const ask = jest.spyOn(pushClient, 'requestPermission').mockClear().mockResolvedValue(answer);
  if (kept === null) Storage.delete(KEY);
  else Storage.set(KEY, kept);
  await Promise.all([requestPermission(), requestPermission()]);
  expect(ask).toHaveBeenCalledTimes(times);
  expect(Storage.getKey(KEY)).toBe(expected);
});

describe('with a push service', () => {
  const holdTimers = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  let app: TestApp;
  const start = jest.spyOn(pushClient, 'initialize').mockImplementation();
  const onSubscriptionChange = jest.spyOn(pushClient, 'onSubscriptionChange');
  const onPermissionChange = jest.spyOn(pushClient, 'onPermissionChange');
  const onTap = jest.spyOn(pushClient, 'onTap');
  const subscriptionId = jest.spyOn(pushClient, 'getSubscriptionId').mockResolvedValue('id 1');

  beforeAll(async () => {
    app = await openApp();
    holdTimers();
    buildConfiguration.integrationConfiguration.onesignal.appId = 'demo';
    app.store.dispatch(initializePushNotifications());
    app.store.dispatch(initializePushNotifications());
  });
  afterAll(() => {
    jest.useRealTimers();
    return app.close();
  });

  /** Lets the app's wait pass, and the requests that it sets off. */
  const reports = async () => {
    await jest.runOnlyPendingTimersAsync();
    jest.useRealTimers();
    await Promise.all(app.store.dispatch(api.util.getRunningMutationsThunk()));
    const requests = await app.control.requests('POST');
    await app.control.forgetRequests();
    holdTimers();
    return requests.map(({ body }) => body);
  };
  const changeSubscription = (before: boolean, now: boolean) =>
    onSubscriptionChange.mock.calls[0]?.[0]({ id: 'id 2', optedIn: now }, { id: 'id 1', optedIn: before });
  const bringFirstId = (optedIn: boolean) =>
    onSubscriptionChange.mock.calls[0]?.[0]({ id: 'id 3', optedIn }, { optedIn });
  const changePermission = (isGranted: boolean) => onPermissionChange.mock.calls[0]?.[0](isGranted);

  test('the backend hears how the device can be reached, and of a burst of changes the last', async () => {
    expect(start.mock.calls).toEqual([['demo', false]]);
    expect(await reports()).toMatchObject([
      { pushEnabled: false, pushNotificationToken: 'id 1', device: expect.any(String) },
    ]);
    changeSubscription(true, true);
    expect(await reports()).toEqual([]);
    changePermission(true);
    await Promise.resolve();
    changeSubscription(true, false);
    expect(await reports()).toMatchObject([{ pushEnabled: false, pushNotificationToken: 'id 2' }]);
    subscriptionId.mockResolvedValue(null);
    changePermission(true);
    bringFirstId(false);
    expect(await reports()).toEqual([]);
    bringFirstId(true);
    expect(await reports()).toMatchObject([{ pushEnabled: true, pushNotificationToken: 'id 3' }]);
  });

  test('the backend hears whose phone it is, also if a link signs a guest in on the same screens', async () => {
    subscriptionId.mockResolvedValue('id 3');
    const screen = await runHook(app, useInitializePushNotifications);
    // Nobody's phone: the backend may refuse such a report, which would throw a guest out.
    expect(await reports()).toEqual([]);
    await act(async () => void app.store.dispatch(setIsAuthenticated(true)));
    expect(await reports()).toHaveLength(1);
    screen.unmount();
  });

  test('an opened message leads to its screen, once there is one and somebody is signed in', () => {
    const tap = (data: unknown) => onTap.mock.calls[0]?.[0](data);
    const topUp = { action: { name: 'TopUp3DS', params: { paymentTransactionId: 42 } } };
    app.store.dispatch(setIsAuthenticated(true));
    tap(topUp);
    registerListeners();
    app.store.dispatch(setIsAuthenticated(false));
    tap(topUp);
    expect(navigateTo).not.toHaveBeenCalled();
    app.store.dispatch(setIsAuthenticated(true));
    [undefined, {}, { action: { name: 'Dance' } }, { action: { name: 'TopUp3DS' } }, topUp].forEach(tap);
    expect(jest.mocked(navigateTo).mock.calls).toEqual([['TopUpBalance', { scaTransactionId: 42 }]]);
  });
});
