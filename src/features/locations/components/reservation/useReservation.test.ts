import { act } from 'react';

import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { showAlert } from '@/platform/dialogs/showAlert';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { useReservation } from './useReservation';

jest.mock('@/platform/dialogs/showAlert', () => ({ showAlert: jest.fn() }));

const [FIRST, SECOND] = [20_001, 20_002];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
});
afterAll(() => app.close());

test('reserves at once, asks before it replaces, and keeps what could not be cancelled', async () => {
  const hook = await runHook(app, () => useReservation());
  await act(async () => hook.current.reserveEvse(FIRST));
  await until(() => hook.current.hasRemainingSeconds);
  expect(showAlert).not.toHaveBeenCalled();

  await act(async () => hook.current.reserveEvse(SECOND));
  expect(hook.current.isLoadingCreateReservation).toBe(false);
  const confirm = jest.mocked(showAlert).mock.lastCall?.[2]?.find(({ style }) => style === 'destructive');
  await act(async () => confirm?.onPress?.());
  await until(() => hook.current.activeReservation?.evseId === SECOND);

  await act(() => app.control.intervene({ verb: 'DELETE', path: '/app/reservations/{id}', status: 500 }));
  await act(async () => hook.current.reservationCancel());
  await until(() => hook.current.hasCancelReservationFailed);
  expect(hook.current).toMatchObject({ hasActiveReservation: true, hasRemainingSeconds: true });
  await act(async () => hook.current.reserveEvse(FIRST));
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.());
  await until(() => hook.current.activeReservation?.evseId === FIRST);
  expect(hook.current.hasCancelReservationFailed).toBe(false);

  await act(async () => hook.current.reservationCancel());
  await until(() => !hook.current.hasActiveReservation);
  expect(hook.current.hasRemainingSeconds).toBe(false);
  hook.unmount();
});
