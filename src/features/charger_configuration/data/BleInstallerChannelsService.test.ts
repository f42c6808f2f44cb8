/*
 * Checks that the chargers in the store follow the backend's events, and stop doing so once their
 * channel is left. The tests play another installer who changes a charger past the store, so a new
 * value there can come only from an event or a reread. `change` waits for a signal before and
 * after each update, which lets a test also show that nothing arrived.
 */
import { PublicChannels } from '@/backend_client';

import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import { BleInstallerChannelsService } from './BleInstallerChannelsService';
import { BLEInstallerEndpoints } from './BLEInstallerEndpoints';
import { selectBleDevices, selectChargerBeingConfigured, selectPinForCharger, setDevices } from './bleInstallerSlice';

const { discover, verifyPin } = BLEInstallerEndpoints.endpoints;
const { setBleDevices, subscribleConfiguredCharger, rereadConfiguredCharger, clearChargerBeingConfigured } =
  BleInstallerChannelsService;

const GARAGE = 601;
const NAMES = ['A0B1C2D3E4F50617280601', 'A0B1C2D3E4F50617280602'];
const PIN = '4711';

/**
 * Counts up so that each signal has an id of its own, and one left over from an earlier call isn't
 * taken for the current one.
 */
let lastSignal = 0;
let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  app.sdk.getBroadcastUpdates()?.connect();
});
afterAll(() => app.close());

/** Joins a channel anew and waits for its event: by then all channels joined before are ready. */
const expectEvents = async () => {
  const location_id = ++lastSignal;
  let isHeard = false;
  app.sdk
    .getBroadcastUpdates()
    ?.subscribeToChannel(PublicChannels.Locations)
    .listenToLocationChanged((event) => (isHeard ||= event.location_id === location_id));
  // An event sent before the channel is joined goes unheard, so the sending is part of what gets
  // repeated.
  await eventually(async () => {
    await app.control.sendEvent({ event: 'LocationChanged', payload: { location_id } });
    expect(isHeard).toBe(true);
  });
};

const namesFound = () => selectBleDevices(app.store.getState()).map(({ name }) => name);
const configured = () => selectChargerBeingConfigured(app.store.getState());
/** A change by another installer. Events keep their order: once a later one is heard, those of this change were too. */
const change = async (max_current_a: number) => {
  await expectEvents();
  // Goes straight to the SDK: the `updateCharger` endpoint would put the answer into the store by
  // itself and hide a missing event.
  await app.sdk.bleInstaller().updateBleInstallerChargePoint({ id: GARAGE, payload: { pin: PIN, max_current_a } });
  await expectEvents();
};

test('chargers follow the backend for as long as they are found', async () => {
  const { dispatch } = app.store;
  const { data = [] } = await dispatch(discover.initiate(NAMES));
  // The outdated name marks entries that no event has replaced: after a change to 601 only that
  // one reads 'Garage' again.
  const outdated = data.map((charger) => ({ ...charger, name: 'Old' }));
  dispatch(setBleDevices(outdated));
  await change(10);
  expect(namesFound()).toEqual(['Garage', 'Old']);

  dispatch(setBleDevices(outdated.slice(1)));
  // Puts the first charger back on the list without joining its channel, which the line above has
  // left. Its name therefore stays 'Old'.
  dispatch(setDevices(outdated));
  await change(11);
  expect(namesFound()).toEqual(['Old', 'Old']);
});

test('the charger being configured follows the backend until the installer is done with it', async () => {
  const { dispatch } = app.store;
  await dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
  await change(14);
  // Opening a charger joins no channel, so the 14 stays unseen until the reread fetches it.
  expect(configured()?.max_current_a).not.toBe(14);
  await dispatch(rereadConfiguredCharger());
  expect(configured()?.max_current_a).toBe(14);

  dispatch(subscribleConfiguredCharger());
  await change(12);
  expect(configured()?.max_current_a).toBe(12);

  dispatch(clearChargerBeingConfigured());
  await change(13);
  // With no charger held this does nothing, so it can't bring back the one that was cleared.
  await dispatch(rereadConfiguredCharger());
  expect([configured(), selectPinForCharger(app.store.getState())]).toEqual([undefined, undefined]);
});
