import { BroadcastUpdates } from '@/backend_client/realtime/BroadcastUpdates';
import type { RealtimeTransport } from '@/backend_client/realtime/RealtimeTransport';
import { BleInstallerChannelsService } from '@/features/charger_configuration/data/BleInstallerChannelsService';
import { BLEInstallerEndpoints } from '@/features/charger_configuration/data/BLEInstallerEndpoints';
import { setDevices } from '@/features/charger_configuration/data/bleInstallerSlice';
import { PersonalChargingEndpoints } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { openApp, type TestApp } from '../../../test/openApp';
import { BroadcastUpdatesService } from './BroadcastUpdatesService';

const { getPersonalChargePoints } = PersonalChargingEndpoints.endpoints;
const listeners = new Map<string, (payload: unknown) => void>();
const chargers = () => getPersonalChargePoints.select()(app.store.getState()).data ?? [];
const held = () => [app.store.getState().api.queries, app.store.getState().bleInstaller];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  const transport: Partial<RealtimeTransport> = {
    join: () => {},
    disconnect: () => {},
    listen: (_, event, handler) => void listeners.set(event, handler),
  };
  const socket = new BroadcastUpdates({ channel: '', endpoint: '' }, transport as RealtimeTransport);
  jest.spyOn(app.sdk, 'getBroadcastUpdates').mockReturnValue(socket);
  app.store.dispatch(BroadcastUpdatesService.subscribeToPrivateChannels(1));
  app.store.dispatch(BroadcastUpdatesService.subscribeToPublicChannels());
  const installed = await app.store.dispatch(
    BLEInstallerEndpoints.endpoints.verifyPin.initiate({ id: 601, pin: '4711' }),
  );
  app.store.dispatch(setDevices(installed.data ? [installed.data] : []));
  app.store.dispatch(BleInstallerChannelsService.subscribeAllBleDevices());
  await app.store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate());
  await app.store.dispatch(getPersonalChargePoints.initiate());
});
afterAll(() => app.close());

const MEMBERS = ['session', 'evse', 'chargePoint', 'share', 'reservation', 'rfidCard', 'currency', 'idTag'];

test.each([[null], [{}], [[]], ['<html>']])('no event stumbles over %j, as its payload or as its record', (odd) => {
  const before = held();
  for (const hear of listeners.values()) {
    hear(structuredClone(odd));
    hear(Object.fromEntries(MEMBERS.map((name) => [name, structuredClone(odd)])));
  }
  expect(held()).toEqual(before);
});

test('ids that come as text find their records, and null lists take nothing away', () => {
  const [charger] = chargers();
  const evse = charger?.evses[0];
  listeners.get('PersonalEVSEStatusChange')?.({ evse: { ...evse, id: String(evse?.id), status: 'faulted' } });
  const chargePoint = {
    ...charger,
    id: String(charger?.id),
    name: 'New',
    evses: null,
    allowed_smart_charging_modes: null,
  };
  listeners.get('PersonalChargePointStatusChange')?.({ chargePoint });
  expect(chargers()[0]).toMatchObject({ id: charger?.id, name: 'New', evses: [{ id: evse?.id, status: 'faulted' }] });
  expect(chargers()[0]).not.toHaveProperty('allowed_smart_charging_modes');
});
