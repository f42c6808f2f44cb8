/*
 * Runs the map's loaders in an app made by `openApp`, whose `control` can hold, replace or lose
 * answers and change the backend's data. One app serves all tests, so the backend and the store
 * are reset before each. The tests dispatch loaders, often in an order that makes one answer
 * arrive late, and then look at what the store or the clusterer holds.
 */
import { appStateReset } from '@/app/state/appStateReset';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { isLocationStale, locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { updateEvseStatus } from '@/features/locations/data/record/updateEvseStatus';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { MapFiltersStorage } from '../MapFiltersStorage';
import { ClustersService } from '../pins/ClustersService';
import { findPin } from '../pins/loadedPins';
import {
  publicChargingReducer,
  resetMapFilters,
  selectCustomPinImages,
  selectMapBoundaries,
  selectMapFilters,
  selectPins,
  setMapFilters,
} from '../publicChargingSlice';
import { fetchCustomPinImagesFromClusters } from './fetchCustomPinImagesFromClusters';
import { fetchPinLocation } from './fetchPinLocation';
import { fetchPins } from './fetchPins';

/**
 * `northEast` has the lower latitude here, so this area also relies on `fetchPins` sorting the
 * two: it asks for 52.3 to 52.7.
 */
const BERLIN = { northEast: { latitude: 52.3, longitude: 13.8 }, southWest: { latitude: 52.7, longitude: 13 } };
const BRISTOL = { northEast: { latitude: 51.6, longitude: -2.4 }, southWest: { latitude: 51.3, longitude: -2.8 } };
/**
 * A location inside `BERLIN`: some tests need its pin to be on the map once that area is loaded.
 */
const KOLLWITZPLATZ = 1076;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  app.store.dispatch(appStateReset());
});
afterAll(() => app.close());

/**
 * `unwrap()` makes a failed load reject; the bare dispatch would resolve with a rejected action.
 */
const pinsOf = (mapBoundaries: typeof BERLIN, mapFilters = {}) =>
  app.store.dispatch(fetchPins({ mapBoundaries, mapFilters, isPinsAvailabilityEnabled: true, limit: 500 })).unwrap();
/**
 * Has no `unwrap()`, so a failed reading wouldn't throw here and would show only in what the store
 * holds.
 */
const read = (...ids: number[]) =>
  app.store.dispatch(fetchLocations({ locations: Object.fromEntries(ids.map((id) => [id, ''])) }));
const detailsOf = (id: number) => selectLocations(app.store.getState())?.[id];

test('pins of the visible map, as filtered, reach the store and the clusters', async () => {
  const all = await pinsOf(BERLIN);
  const fast = await pinsOf(BERLIN, { min_power: 150 });
  // A filter that matched nothing would fail here, and one that was ignored would fail on the next
  // line.
  expect(fast?.length).toBeGreaterThan(0);
  expect(fast?.length).toBeLessThan(all?.length ?? 0);
  const state = app.store.getState();
  expect([selectPins(state), selectMapBoundaries(state)]).toEqual([fast, BERLIN]);
  // The same area as `BERLIN`, given by its middle and spans: 52.3 to 52.7 is 0.4 high, 13 to 13.8
  // is 0.8 wide.
  const berlin = { latitude: 52.5, longitude: 13.4, latitudeDelta: 0.4, longitudeDelta: 0.8 };
  // Without grouping each pin counts once, so the clusterer must hold the filtered pins and no
  // longer those of the first load.
  expect(ClustersService.getClusteredLocations(berlin, false, 390)).toHaveLength(fast?.length ?? 0);
});

test('a late answer doesn’t replace the pins of a later request', async () => {
  // Holds one request only: the one for Bristol has to pass, or waiting for it would never end.
  const held = await app.control.hold({ verb: 'GET', path: '/app/pins' });
  const slow = pinsOf(BERLIN);
  // Until the Berlin request has arrived, the hold could catch the Bristol one instead.
  await held.reached();
  const shown = await pinsOf(BRISTOL);
  await held.letGo();
  // The late call still resolves with its own pins, though they don't enter the store.
  expect((await slow)?.length).toBeGreaterThan(0);
  expect(selectPins(app.store.getState())).toBe(shown);
  expect(selectMapBoundaries(app.store.getState())).toEqual(BRISTOL);
});

test.each([
  ['an answer without pins', { status: 200, body: {} }, undefined],
  ['a refusal', { status: 500, body: { message: 'Later' } }, { response: { status: 500 } }],
  ['no answer', { loseAnswer: true }, { message: expect.any(String) }],
])('%s leaves the map as it is', async (_, intervention, error) => {
  const shown = await pinsOf(BERLIN);
  await app.control.intervene({ verb: 'GET', path: '/app/pins', ...intervention });
  // Turns a rejection into a value, so that all three cases can be compared in the same way.
  const outcome = await pinsOf(BRISTOL).catch((failure: unknown) => failure);
  if (error) expect(outcome).toMatchObject(error);
  else expect(outcome).toBeUndefined();
  // `toBe` wants the very same array, so even an equal copy stored anew would fail.
  expect(selectPins(app.store.getState())).toBe(shown);
});

test('an announced change reads a location on the map again, pin and details', async () => {
  await pinsOf(BERLIN);
  const pin = { id: KOLLWITZPLATZ, geo: '52.5,13.4', av: '9,9,9' };
  // Replaces the answer for the single pin only. Finding exactly these values in the store shows
  // that the pin was read again.
  await app.control.intervene({ verb: 'GET', path: '/app/pins/{id}', status: 200, body: { pins: [pin] } });
  await app.store.dispatch(fetchPinLocation(KOLLWITZPLATZ));
  expect(selectPins(app.store.getState()).find(({ properties }) => properties.id === pin.id)?.properties).toEqual(pin);
  expect(detailsOf(KOLLWITZPLATZ)).toMatchObject({ id: KOLLWITZPLATZ });
  expect(selectTariffs(app.store.getState())).not.toEqual({});
});

test('clusters are made anew only when a pin has moved', async () => {
  await pinsOf(BERLIN);
  // Set up after the first load, which calls `loadClusters` itself and would spoil the count. The
  // spy still runs the real method.
  const load = jest.spyOn(ClustersService, 'loadClusters');
  await app.control.changeEvse('400101', { status: 'faulted' });
  await app.store.dispatch(fetchPinLocation(1001));
  // A new status changes `av` but not `geo`, so the pin is replaced while the clusters stay.
  expect([selectPins(app.store.getState())[0]?.properties.av, load.mock.calls.length]).toEqual(['4,1,0', 0]);
  await app.control.changeLocation(1001, { location: '52.6,13.5' });
  await app.store.dispatch(fetchPinLocation(1001));
  expect(load).toHaveBeenCalledTimes(1);
});

test('an announced change of a pin outlasts a reading of the map that began before', async () => {
  const shown = await pinsOf(BERLIN);
  // A copy of the pins from before the change, so the held answer is out of date by the time it is
  // let go.
  const body = { pins: shown?.map(({ properties }) => properties) };
  const held = await app.control.hold({ verb: 'GET', path: '/app/pins', status: 200, body });
  // Has to start before the change is announced, because `fetchPins` notes the pins it finds at
  // its start.
  const late = pinsOf(BERLIN);
  await held.reached();
  await app.control.changeEvse('400101', { status: 'faulted' });
  await app.store.dispatch(fetchPinLocation(1001));
  const announced = findPin(selectPins(app.store.getState()), 1001);
  await held.letGo();
  await late;
  const pins = selectPins(app.store.getState());
  // The equal length shows that the announced pin replaced the old one and wasn't added beside it.
  expect([findPin(pins, 1001), pins.length]).toEqual([announced, shown?.length]);
});

test('a change of a location that isn’t on the map only marks its details, if they are known', async () => {
  // Reads details but no pins, so neither location used here is on the map.
  await read(KOLLWITZPLATZ);
  // Empties the log, so that the check below sees only what the two dispatches send.
  await app.control.forgetRequests();
  // Lets the clock move on: within one millisecond, the mark could carry the same time as the
  // reading.
  await new Promise((resolve) => setTimeout(resolve, 2));
  await app.store.dispatch(fetchPinLocation(KOLLWITZPLATZ));
  await app.store.dispatch(fetchPinLocation(1001));
  const details = detailsOf(KOLLWITZPLATZ);
  expect(details && isLocationStale(details)).toBe(true);
  // A mark doesn't create details that were never read, and setting it sends no request.
  expect([detailsOf(1001), await app.control.requests()]).toEqual([undefined, []]);

  await read(KOLLWITZPLATZ);
  expect(detailsOf(KOLLWITZPLATZ)).not.toHaveProperty('lastLocationChangedSocketTimestamp');
});

test('a late answer neither brings back an older status nor counts as fresh', async () => {
  // A function, because each reading may put new objects into the store.
  const evse = () => detailsOf(KOLLWITZPLATZ)?.zones[0]?.evses[0];
  await read(KOLLWITZPLATZ);
  const code = evse()?.identifier ?? '';
  // Asked through the SDK and so past the store: it serves as the answer from before the change.
  const body = await app.sdk.locations().createLocations({ payload: locationsRequest([KOLLWITZPLATZ]) });
  const held = await app.control.hold({ verb: 'POST', path: '/app/locations', status: 200, body });
  const late = read(KOLLWITZPLATZ);
  await held.reached();
  await app.control.changeEvse(code, { status: 'faulted' });
  // This reading isn't held and brings the new status, so the older body arrives after it.
  await read(KOLLWITZPLATZ);
  await held.letGo();
  await late;
  expect(evse()?.status).toBe('faulted');

  // The same old body again, but now the change is announced while the reading is under way. Its
  // answer must not clear the mark.
  const again = await app.control.hold({ verb: 'POST', path: '/app/locations', status: 200, body });
  const later = read(KOLLWITZPLATZ);
  await again.reached();
  await app.store.dispatch(fetchPinLocation(KOLLWITZPLATZ));
  await again.letGo();
  await later;
  const details = detailsOf(KOLLWITZPLATZ);
  expect(details && isLocationStale(details)).toBe(true);
});

test('a changed location on the map is marked if it can’t be read now', async () => {
  await pinsOf(BERLIN);
  await read(KOLLWITZPLATZ);
  await new Promise((resolve) => setTimeout(resolve, 2));
  // Makes the details fail, which leads `fetchPinLocation` to mark the known ones before it passes
  // the error on.
  await app.control.intervene({ verb: 'POST', path: '/app/locations', status: 500 });
  await app.store.dispatch(fetchPinLocation(KOLLWITZPLATZ));
  const details = detailsOf(KOLLWITZPLATZ);
  expect(details && isLocationStale(details)).toBe(true);
});

test('the state of an EVSE changes where its location was read', async () => {
  await read(KOLLWITZPLATZ);
  const evses = () => detailsOf(KOLLWITZPLATZ)?.zones.flatMap((zone) => zone.evses) ?? [];
  const [first, ...others] = evses();
  if (!first) throw new Error('No EVSE');
  // The availability is flipped, so the comparison can't pass on the old value.
  const status = { isAvailable: !first.isAvailable, reservationId: 7, socPercent: 40 };
  app.store.dispatch(updateEvseStatus(KOLLWITZPLATZ, first.id, status));
  // Location 1001 was never read, so this must neither change anything nor create an entry.
  app.store.dispatch(updateEvseStatus(1001, first.id, status));
  expect(evses()).toEqual([{ ...first, ...status }, ...others]);
  expect(detailsOf(1001)).toBeUndefined();
});

test('a picture is asked for once; one without an address stays unknown', async () => {
  const load = (...ids: number[]) => app.store.dispatch(fetchCustomPinImagesFromClusters(ids));
  const body = { 3: { url: 'https://example.org/3.png' }, 4: {} };
  await app.control.intervene({ verb: 'POST', path: '/app/pins/images', status: 200, body });
  await load(3, 4);
  // 3 is known by now, and the call after this one has no ids, so neither sends a request and the
  // log holds just the first.
  await load(3);
  await load();
  expect(selectCustomPinImages(app.store.getState())).toEqual({ 3: 'https://example.org/3.png' });
  expect(await app.control.requests('POST', '/app/pins/images')).toMatchObject([
    { body: { pinImages: { 3: 3, 4: 4 } } },
  ]);
});

test('filters outlive the run, and leave with their user', () => {
  // Given `undefined`, the reducer builds its initial state as it does when the app starts, so
  // this shows what the device has kept.
  const afterRestart = () => publicChargingReducer(undefined, { type: 'start' }).mapFilters;
  app.store.dispatch(setMapFilters({ min_power: 50, networks: false }));
  expect(afterRestart()).toEqual({ min_power: 50, networks: false });
  app.store.dispatch(AuthenticationService.resetAppState());
  expect(selectMapFilters(app.store.getState())).toEqual({});
  app.store.dispatch(resetMapFilters());
  expect(afterRestart()).toEqual({});
  // A stored text that isn't a record must count as no filters and not stop the app from starting.
  MapFiltersStorage.set(StorageKeyEnum.MAP_FILTERS, 'broken');
  expect(afterRestart()).toEqual({});
});
