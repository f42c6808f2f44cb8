import { act } from 'react-test-renderer';

import { offline, online } from '@/app/state/genericAppState';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import type { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useCanStartCheck } from './useCanStartCheck';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test.each([
  ['is asked again after the network was lost', false, 1],
  ['isn’t asked while a start is under way, network or not', true, 0],
])('whether a start would go through %s', async (_, isBusy, times) => {
  jest.useFakeTimers();
  const ask = jest.fn();
  const control: Partial<ChargingSessionControl> = { handleCheckCanStartSession: ask };
  const facts = {
    evseId: 20_001,
    isTakenByOthers: false,
    control: control as ChargingSessionControl,
    method: {} as ReturnType<typeof useSessionPaymentMethod>,
    mustChoose: false,
    isBusy,
  };
  const screen = await runHook(app, () => useCanStartCheck(facts));
  ask.mockClear();
  await act(async () => void app.store.dispatch(offline()));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(ask).not.toHaveBeenCalled();
  await act(async () => void app.store.dispatch(online()));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(ask).toHaveBeenCalledTimes(times);
  screen.unmount();
  jest.useRealTimers();
});
