/*
 * Runs the real start, startUp and then the hook, against a test backend whose answers can be held
 * back, replaced or made to fail. The backend is opened once, while its data, the device storage
 * and the store are renewed for each test. A test first prepares the backend and the storage,
 * because the start draws on both, then calls open and waits until the hook or the store shows the
 * result.
 */
import { act } from 'react';

import { api } from '@/app/cache/api';
import * as routes from '@/app/routes/navigateTo';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type AppStore, createAppStore } from '@/app/store/createAppStore';
import type { CountryCode } from '@/backend_client';
import {
  readOngoingSessionsAgain,
  selectOngoingSessions,
} from '@/features/active_session/data/ongoing/activeSessionCache';
import { selectMustStopFirst } from '@/features/active_session/data/ongoing/openSignIn';
import { AppSettingsService } from '@/features/app_settings/data/language/AppSettingsService';
import { selectUserLanguage, selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { selectIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';
import {
  chooseOperatorCountry,
  reselectOperatorCountry,
} from '@/features/operator_country/data/operatorCountryActions';
import { selectBootstrapState } from '@/features/operator_country/data/state/bootstrapSlice';
import { readTranslatedAgain } from '@/features/operator_country/data/useRefetchTranslatableResources';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import { pushUser } from '@/platform/push_notifications/pushUser';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { startUp } from './startUp';
import { type Bootstrap, useBootstrapApp } from './useBootstrapApp';

let app: TestApp;
let store: AppStore;
let core: Awaited<ReturnType<typeof runHook<Bootstrap>>>;

beforeAll(async () => {
  app = await openApp();
});
// holdToken follows the clearing, so that what it puts in place survives. Tests that don't set the
// guest flag therefore start signed in.
beforeEach(async () => {
  await app.control.reset();
  Storage.clearAllKeys();
  await app.holdToken();
  store = createAppStore();
});
// The hook goes first, so it no longer reacts when the cache is emptied. Each test has to call
// open, or there is no core to unmount.
afterEach(() => {
  core.unmount();
  store.dispatch(api.util.resetApiState());
});
afterAll(() => app.close());

/**
 * startUp has to finish before the hook mounts, since the hook's reads need the client with its
 * language and token.
 */
const open = async () => {
  await startUp(store.dispatch);
  core = await runHook({ store }, useBootstrapApp);
};

test('the app opens once the profile’s language is there; without it, another try helps', async () => {
  await app.sdk.profile().updateProfile({ payload: { locale: 'de' } });
  // Fails the first change of language only; the next attempt reaches the real method.
  jest.spyOn(AppSettingsService, 'changeUserLanguage').mockRejectedValueOnce(new Error('no texts'));
  await open();
  // Being at rest isn't enough: there can be a moment between the last answer and the change of
  // language when nothing is loading and no error is known.
  await until(() => !core.current.isBootstrapping && core.current.errorCode !== undefined);
  expect(core.current).toMatchObject({ isBootstrapped: false, errorCode: 113 });
  // No read has failed here, so it is the language step that revalidate repeats.
  await act(async () => core.current.revalidate());
  await until(() => core.current.isBootstrapped);
  expect(selectUserLanguage(store.getState())).toBe('de');
});

// Each row says whether the guest may skip the sign-in, and how the backend is prepared. Sessions
// that can't be read count in the guest's favour, as a car might still be charging.
test.each([
  ['whose car charges stays', true, () => app.sdk.sessions().createSessionStart({ payload: { evseId: 20_001 } })],
  [
    'whose sessions can’t be read stays',
    true,
    () => app.control.intervene({ verb: 'GET', path: '/app/session/ongoing', status: 500, times: 9 }),
  ],
  [
    'who owes something stays',
    true,
    () => app.control.changeSession('30001', { paymentStatus: 'failed', amountDue: 5 }),
  ],
  ['who is done begins at the sign-in', false, () => undefined],
])('a guest %s when the app opens again', async (_, stays, prepare) => {
  await prepare();
  // Together with the held token this sends startUp down its guest path.
  Storage.set(StorageKeyEnum.IS_AD_HOC, true);
  await open();
  await until(() => core.current.isBootstrapped);
  expect(selectIsAuthenticationSkipped(store.getState())).toBe(stays);
});

test('who closed the app in the middle of their sign-in gets the operator’s messages from the next start', async () => {
  // The spy isn't restored, so earlier calls are dropped before the exact list of calls is
  // compared below.
  const logIn = jest.spyOn(pushUser, 'logIn').mockClear();
  const { id } = await app.sdk.profile().getProfile({});
  await open();
  await until(() => core.current.isBootstrapped);
  expect(logIn.mock.calls).toEqual([[String(id)]]);
});

test('the first screen doesn’t wait for sessions that are only read again', async () => {
  // Holding back the content keeps the start unfinished while the sessions are read twice.
  const content = await app.control.hold({ verb: 'GET', path: '/app/content' });
  await open();
  // The first answer has to be in before the second read is held, because only a repeat is exempt
  // from waiting.
  await until(() => selectOngoingSessions(store.getState()).isSuccess);
  const sessions = await app.control.hold({ verb: 'GET', path: '/app/session/ongoing' });
  await act(async () => void store.dispatch(readOngoingSessionsAgain()));
  await act(sessions.reached);
  // With the content released, the held repeat is the one request left that could delay the first
  // screen.
  await act(content.letGo);
  await until(() => core.current.isBootstrapped);
  // Releases the request so that it doesn't hang beyond the test.
  await sessions.letGo();
});

test('a guest whose start was under way when the app closed isn’t asked to sign in, and led to their session', async () => {
  Storage.set(StorageKeyEnum.IS_AD_HOC, true);
  Storage.set(StorageKeyEnum.START_UNDER_WAY, Date.now());
  // Without live updates the new session has to be noticed by reading.
  const events = jest.spyOn(app.sdk, 'getBroadcastUpdates').mockReturnValue(null);
  const opened = jest.spyOn(routes, 'navigateTo');
  await open();
  await until(() => core.current.isBootstrapped);
  expect(selectIsAuthenticationSkipped(store.getState())).toBe(true);
  // The stored start alone counts as something to stop; the backend has no session for this guest
  // yet.
  expect(selectMustStopFirst(store.getState())).toBe(true);
  // The session appears only after the app has opened, as when a start goes through late.
  await app.sdk.sessions().createSessionStart({ payload: { evseId: 20_001 } });
  await until(() => opened.mock.calls.length > 0);
  expect(opened).toHaveBeenCalledWith('ActiveSessionStack');
  events.mockRestore();
  opened.mockRestore();
});

test.each([
  ['the operator’s theme replaces the user’s', 'DARK', 'DARK'],
  ['a theme that the app doesn’t know leaves the user theirs', 'HIGH_CONTRAST', 'LIGHT'],
])('%s', async (_, theme, shown) => {
  Storage.set(StorageKeyEnum.USER_THEME, 'LIGHT');
  const settings = await app.sdk.settings().getSettingGlobal({});
  // Replaces the theme alone, so the rest of the start runs on the backend's own settings.
  const body = { ...settings, theme };
  await app.control.intervene({ verb: 'GET', path: '/app/settings/global', status: 200, body });
  await open();
  await until(() => core.current.isBootstrapped);
  expect(selectUserTheme(store.getState())).toBe(shown);
  // The storage has to agree with the store, or the next start would show another theme.
  expect(Storage.getKey(StorageKeyEnum.USER_THEME)).toBe(shown);
});

test('the country selection hears when its country’s data is there, or has failed', async () => {
  await open();
  await until(() => core.current.isBootstrapped);
  const choose = (country: CountryCode) => act(async () => store.dispatch(chooseOperatorCountry(country)));
  const isChoosing = () => selectBootstrapState(store.getState()).isBootstrapping;

  await app.control.intervene({ verb: 'GET', path: '/app/settings/payments', status: 500 });
  await choose('DE');
  expect(isChoosing()).toBe(true);
  await until(() => !isChoosing());
  // The two flags differ on purpose: the store's one belongs to the choice of a country and stays
  // false after the failure, while the hook's one never falls back once the app has started.
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(false);
  expect(core.current).toMatchObject({ isBootstrapped: true, errorCode: 108 });

  // The same country leaves the situation unchanged, so the repeat comes from the hook, which
  // reads failed questions again when a choice begins.
  await choose('DE');
  await until(() => !isChoosing());
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(true);

  // Back on the selection, another language is read for, which is no choice of a country.
  await act(async () => void store.dispatch(reselectOperatorCountry()));
  await act(async () => store.dispatch(readTranslatedAgain()));
  await until(() => !core.current.isBootstrapping);
  // The hook reports through a timer without delay once it is at rest. These 10 ms give a mistaken
  // report time to arrive before its absence is checked.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(false);
});

test('who comes back to a country pays by its processor, not by that of the other one', async () => {
  const setUp = jest.spyOn(PaymentProcessorService, 'initPaymentProcessor');
  await open();
  await until(() => core.current.isBootstrapped);
  // On the return to DE its settings may already be cached, so the processor has to follow the
  // change of country, not the arrival of an answer.
  for (const country of ['DE', 'GB', 'DE'] as const) {
    await act(async () => store.dispatch(chooseOperatorCountry(country)));
    await until(() => !selectBootstrapState(store.getState()).isBootstrapping);
  }
  const { paymentProcessor } = await app.sdk.settings().getSettingPayments({ operatorCountry: 'DE' });
  expect(setUp).toHaveBeenLastCalledWith(paymentProcessor);
  setUp.mockRestore();
});
