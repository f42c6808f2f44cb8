import type { RootState } from '@/app/state/RootState';
import { RfIdEndpoints } from '@/features/charging_ids/data/RfIdEndpoints';
import { PersonalChargingEndpoints } from '@/features/home_charging/data/PersonalChargingEndpoints';
import {
  selectFocusPersonalChargerId,
  selectIsWaitingForUnlockConnectorResult,
  selectUnlockConnectorStatus,
} from '@/features/home_charging/data/personalChargingSlice';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';
import { ReservationEndpoints } from '@/features/locations/data/reservations/ReservationEndpoints';
import { fetchPins } from '@/features/map/data/loaders/fetchPins';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { SubscriptionsEndpoints } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { ANNA, DEMO_EMAILS } from '../../../local_backend/seeds/drivers';
import { eventually } from '../../../test/eventually';
import { openApp, type TestApp } from '../../../test/openApp';
import { BroadcastUpdatesService } from './BroadcastUpdatesService';
import { HomeChargingService } from './HomeChargingService';
import { PrivateChannelsService } from './PrivateChannelsService';
import { PublicChannelsService } from './PublicChannelsService';

const { getProfile } = ProfileEndpoints.endpoints;
const { getPersonalChargePoints, getPersonalChargePointByChargePointIdShares } = PersonalChargingEndpoints.endpoints;
const { getActiveReservation, getReservationRestriction } = ReservationEndpoints.endpoints;
const { getRfIdTagBeingSetUp } = RfIdEndpoints.endpoints;
const { getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

const GARAGE = 601;
const NEIGHBOURS = { id: 777, name: 'Neighbour’s' };
const BERLIN = { northEast: { latitude: 52.3, longitude: 13.8 }, southWest: { latitude: 52.7, longitude: 13 } };
const EVSE = 20_001;
const PLACE = 1001;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.control.changeUser(DEMO_EMAILS[0], { profile: { email_verified_at: null, phone_verified_at: null } });
  await app.holdToken();
  app.sdk.getBroadcastUpdates()?.connect();
  app.store.dispatch(BroadcastUpdatesService.subscribeToPrivateChannels(ANNA));
  app.store.dispatch(BroadcastUpdatesService.subscribeToPublicChannels());
  const { dispatch } = app.store;
  await Promise.all([
    dispatch(getProfile.initiate()),
    dispatch(getPersonalChargePoints.initiate()),
    dispatch(getPersonalChargePointByChargePointIdShares.initiate(GARAGE)),
    dispatch(getActiveReservation.initiate()),
    dispatch(getReservationRestriction.initiate(EVSE)),
    dispatch(getRfIdTagBeingSetUp.initiate()),
  ]);
});
afterAll(() => app.close());

const expectSoon = (read: (state: RootState) => unknown, expected: unknown) =>
  eventually(() => expect(read(app.store.getState())).toEqual(expected));

const chargerIds = (state: RootState) =>
  getPersonalChargePoints
    .select()(state)
    .data?.map(({ id }) => id);
const shareIds = (state: RootState) =>
  getPersonalChargePointByChargePointIdShares
    .select(GARAGE)(state)
    .data?.map(({ id }) => id);
const focused = selectFocusPersonalChargerId;
const unlocking = (state: RootState) => [
  selectIsWaitingForUnlockConnectorResult(state),
  selectUnlockConnectorStatus(state),
];
const verified = (state: RootState) => {
  const { data } = getProfile.select()(state);
  return [Boolean(data?.email_verified_at), Boolean(data?.phone_verified_at)];
};
const heldReservation = (state: RootState) => getActiveReservation.select()(state).data;
const cardBeingSetUp = (state: RootState) => getRfIdTagBeingSetUp.select()(state).data;

// In this order: each finds what the one before has left.
test.each<[event: string, payload: object, read: (state: RootState) => unknown, expected: unknown]>([
  ['VerificationComplete', { type: 'phone' }, verified, [false, true]],
  ['ReservationChanged', { reservation: { id: 5 } }, heldReservation, { id: 5 }],
  [
    'RfidCardRead',
    { rfidCard: { id: 7, name: 'New', token: '04AA' } },
    cardBeingSetUp,
    { id: 7, name: 'New', token: '04AA' },
  ],
  ['RfidCardRead', {}, cardBeingSetUp, { id: null }],
  ['UnlockConnectorStatusChanged', { unlocked: false }, unlocking, [false, { unlocked: false }]],
  ['.PersonalChargePointShareAccepted', { chargePoint: NEIGHBOURS }, chargerIds, [601, 602, 603, 777]],
  ['.PersonalChargePointShareAccepted', { chargePoint: NEIGHBOURS }, focused, 777],
  ['PersonalChargePointStatusChange', { chargePoint: NEIGHBOURS }, focused, 777],
  ['PersonalChargePointBecameUnavailable', { chargePointId: '602' }, chargerIds, [601, 603, 777]],
  ['.PersonalChargePointShareDeletedNotifyMember', { chargePointId: 777 }, chargerIds, [601, 603]],
  ['.PersonalChargePointShareRequested', { chargePointId: GARAGE, share: { id: 704 } }, shareIds, [701, 702, 704]],
  ['.PersonalChargePointShareDeletedNotifyOwner', { chargePointId: GARAGE, shareId: 701 }, shareIds, [702, 704]],
])('%s %j', async (event, payload, read, expected) => {
  await app.control.sendEvent({ userId: ANNA, event, payload });
  await expectSoon(read, expected);
});

describe('the answer to an earlier read takes back no news', () => {
  const AGAIN = { forceRefetch: true };
  const records = {
    '/app/profile': () => app.store.dispatch(getProfile.initiate(undefined, AGAIN)),
    '/app/settings/subscriptions': () => app.store.dispatch(getSubscriptionSettings.initiate(undefined, AGAIN)),
  };
  const balance = (state: RootState) => getProfile.select()(state).data?.balances?.[0]?.amount;
  const plan = (state: RootState) => getSubscriptionSettings.select()(state).data?.userSubscription?.status;

  test.each<
    [keyof typeof PrivateChannelsService, object, keyof typeof records, (state: RootState) => unknown, unknown]
  >([
    ['listenToBalanceChanged', { balance: 77, currency: { id: 1 } }, '/app/profile', balance, 77],
    ['listenToVerificationProfileComplete', { type: 'email' }, '/app/profile', verified, [true, false]],
    [
      'listenToSubscriptionUpdated',
      { updatedUserSubscription: { status: 'expired' } },
      '/app/settings/subscriptions',
      plan,
      'expired',
    ],
  ])('%s %j', async (event, payload, path, read, expected) => {
    await records[path]();
    const held = await app.control.hold({ verb: 'GET', path });
    const earlier = records[path]();
    await held.reached();
    PrivateChannelsService[event](payload, app.store.dispatch);
    await held.letGo();
    await earlier;
    expect(read(app.store.getState())).toEqual(expected);
  });
});

test('an event without its record changes nothing', () => {
  const { store } = app;
  const read = () => [getProfile, getPersonalChargePoints].map((endpoint) => endpoint.select()(store.getState()).data);
  const before = read();
  const handlers = { ...PrivateChannelsService, ...HomeChargingService, ...PublicChannelsService };
  for (const handle of Object.values(handlers)) handle({}, store.dispatch);
  expect(read()).toEqual(before);
});

describe('an EVSE', () => {
  const evse = (state: RootState) => getEvse(EVSE, selectLocations(state)?.[PLACE]?.zones);

  test('stays as the last event says, however late the answer to an earlier one comes', async () => {
    const { dispatch } = app.store;
    await dispatch(fetchPins({ mapBoundaries: BERLIN, mapFilters: {}, isPinsAvailabilityEnabled: true, limit: 500 }));
    const { locations, tariffs } = await app.sdk
      .locations()
      .createLocations({ payload: { locations: { [PLACE]: '' } } });
    const before = { verb: 'POST', path: '/app/locations', status: 200, body: { locations, tariffs } };
    const earlier = await app.control.hold(before);
    const announce = (event: string) =>
      app.control.sendEvent({ event, payload: { location_id: PLACE, evse_id: EVSE, reservation_id: null } });
    await announce('EVSEBecameAvailable');
    await earlier.reached();
    await announce('EVSEBecameUnavailable');
    // Events keep their order: when this one is there, so is the one before.
    await app.control.sendEvent({
      userId: ANNA,
      event: 'RfidCardRead',
      payload: { rfidCard: { id: 8, name: 'New', token: '04BB' } },
    });
    await expectSoon(cardBeingSetUp, { id: 8, name: 'New', token: '04BB' });
    await earlier.letGo();
    await expectSoon((state) => evse(state)?.isAvailable, false);
    expect(await app.control.requests('POST', '/app/locations')).not.toContainEqual(
      expect.not.objectContaining({ status: 200 }),
    );
  });
});
