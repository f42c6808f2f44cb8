import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { ReservationEndpoints } from '@/features/locations/data/reservations/ReservationEndpoints';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { useReservedCharger } from './useReservedCharger';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
});
afterAll(() => app.close());
afterEach(() => jest.useRealTimers());

test('a reservation that has ended is found out where no event gets through', async () => {
  const { reservation } = await app.sdk.reservations().createReservation({ payload: { evseId: 20_001 } });
  await app.store.dispatch(ReservationEndpoints.endpoints.getActiveReservation.initiate());
  await app.sdk.reservations().deleteReservation({ reservation_id: Number(reservation.id) });

  jest.useFakeTimers();
  const hook = await runHook(app, useReservedCharger);
  expect(hook.current.hasActiveReservation).toBe(true);
  jest.advanceTimersByTime(40_000);
  jest.useRealTimers();
  await until(() => !hook.current.hasActiveReservation);
  hook.unmount();
});
