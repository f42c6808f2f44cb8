import type { PersonalChargePoint } from '@/backend_client';

import { openApp, type TestApp } from '../../../../test/openApp';
import { runHook } from '../../../../test/runHook';
import { PersonalChargingEndpoints } from './PersonalChargingEndpoints';
import { useRereadInSilence } from './useRereadInSilence';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());
afterEach(() => jest.useRealTimers());

test.each([
  ['charges', { status: 'charging', session: { status: 'active' } }, true, 2],
  ['is used by a guest of the house', { status: 'occupied' }, true, 2],
  ['charges, under another screen', { status: 'charging', session: { status: 'active' } }, false, 0],
  ['is free', { status: 'ready', session: { status: 'finished' } }, true, 0],
  ['charges, though its EVSE doesn’t', { status: 'preparing', session: { status: 'active' } }, true, 3],
])('80 seconds without news of a charger that %s', async (_, evse, isInView, expected) => {
  const reads = jest.spyOn(PersonalChargingEndpoints.endpoints.rereadPersonalChargePoints, 'initiate');
  reads.mockClear();
  await app.store.dispatch(PersonalChargingEndpoints.endpoints.getPersonalChargePoints.initiate());
  jest.useFakeTimers();
  const chargers = [{ evses: [evse] }] as PersonalChargePoint[];
  const hook = await runHook(app, () => useRereadInSilence(chargers, isInView));
  jest.advanceTimersByTime(80_000);
  expect(reads).toHaveBeenCalledTimes(expected);
  hook.unmount();
});
