import { setTimeout as wait } from 'node:timers/promises';

import { api } from '@/app/cache/api';
import { t } from '@/app/localisation/texts';

import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import { FavoritesEndpoints } from './favourites/FavoritesEndpoints';
import { LocationEndpoints } from './record/LocationEndpoints';
import { ReservationEndpoints } from './reservations/ReservationEndpoints';
import { hasActiveReservation, isReservationQueued, getReservationSeconds } from './reservations/reservationRules';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

const { getFavorites, addFavoriteLocation, deleteFavoriteLocation, addFavoriteEvse } = FavoritesEndpoints.endpoints;
const { getLocationByEvseIdentifier, getLocationRoamingQrPrefixes } = LocationEndpoints.endpoints;
const { getActiveReservation, getReservationRestriction, createReservation, deleteReservation } =
  ReservationEndpoints.endpoints;

const EVSE = 20_001;
const FRESH = { forceRefetch: true } as const;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

describe('favourites', () => {
  const favourites = () =>
    getFavorites
      .select()(app.store.getState())
      .data?.map(({ id }) => id);

  test('show a change at once, as the backend keeps it', async () => {
    const { dispatch } = app.store;
    await dispatch(getFavorites.initiate(undefined, FRESH));
    expect(favourites()).toEqual([1076, 1001, 1013]);
    const adding = dispatch(addFavoriteLocation.initiate(1002));
    expect(favourites()).toEqual([1002, 1076, 1001, 1013]);
    await adding;
    await dispatch(addFavoriteEvse.initiate({ evseId: EVSE, locationId: 1001 }));
    const shown = getFavorites.select()(app.store.getState()).data;
    expect((await dispatch(getFavorites.initiate(undefined, FRESH))).data).toEqual(shown);
  });

  test.each([
    ['refused', { status: 422, body: { message: 'No', errors: { location_id: ['Unknown'] } } }, 422],
    ['left without an answer', { loseAnswer: true }, undefined],
  ])('take a change back that is %s in the end, and no other', async (_, intervention, status) => {
    const { dispatch } = app.store;
    await dispatch(getFavorites.initiate(undefined, FRESH));
    await app.control.intervene({ verb: 'DELETE', path: '/app/profile/favorite/{id}', times: 3, ...intervention });
    const [{ error }] = await Promise.all([
      dispatch(deleteFavoriteLocation.initiate(1001)),
      dispatch(addFavoriteLocation.initiate(1002)),
    ]);
    expect(error && 'response' in error ? error.response?.status : undefined).toBe(status);
    expect(error).toBeDefined();
    expect(favourites()?.toSorted()).toEqual([1001, 1002, 1013, 1076]);
  });

  test('the last choice holds, however slow the first request is', async () => {
    const { dispatch } = app.store;
    const slow = await app.control.hold({ verb: 'POST', path: '/app/profile/favorite/{id}' });
    const changes = [dispatch(addFavoriteLocation.initiate(1002))];
    await slow.reached();
    changes.push(dispatch(deleteFavoriteLocation.initiate(1002)));
    await wait(100);
    await slow.letGo();
    await Promise.all(changes);
    expect((await dispatch(getFavorites.initiate(undefined, FRESH))).data).not.toContainEqual(
      expect.objectContaining({ id: 1002 }),
    );
  });

  test.each([
    ['first read', true],
    ['read again', false],
  ])('a change stays that is made while the list is %s', async (_, isFirst) => {
    const { dispatch } = app.store;
    if (isFirst) dispatch(api.util.resetApiState());
    else await dispatch(getFavorites.initiate(undefined, FRESH));
    const body = await app.sdk.profile().getProfileFavorites({});
    const held = await app.control.hold({ verb: 'GET', path: '/app/profile/favorites', status: 200, body });
    const read = dispatch(getFavorites.initiate(undefined, FRESH));
    await held.reached();
    await dispatch(addFavoriteLocation.initiate(1002));
    await held.letGo();
    await read;
    await eventually(() => expect(favourites()).toContain(1002));
  });
});

describe('locations', () => {
  test('a charger is found by its code', async () => {
    const found = await app.store.dispatch(getLocationByEvseIdentifier.initiate({ evseIdentifier: '400101' }));
    expect(found.data).toMatchObject({ evseIdentifier: '400101', locations: [{ zones: expect.any(Array) }] });
    const unknown = await app.store.dispatch(getLocationByEvseIdentifier.initiate({ evseIdentifier: 'nothing' }));
    expect(unknown.data?.locations).toEqual([]);
  });

  test('the prefixes of other networks’ codes are read', async () => {
    await app.control.intervene({ verb: 'GET', path: '/app/locations/roaming-qr-prefixes', status: 503, times: 2 });
    const prefixes = await app.store.dispatch(getLocationRoamingQrPrefixes.initiate());
    expect(prefixes.data).toEqual(expect.any(Array));
  });
});

describe('reservations', () => {
  const held = () => getActiveReservation.select()(app.store.getState()).data;

  test.each([false, true])('a reservation begins and ends; the answer to the end is lost: %s', async (loseAnswer) => {
    const { dispatch } = app.store;
    await dispatch(getActiveReservation.initiate(undefined, FRESH));
    expect(hasActiveReservation(held())).toBe(false);

    const { data } = await dispatch(createReservation.initiate(EVSE));
    expect([hasActiveReservation(held()), isReservationQueued(held())]).toEqual([true, false]);
    expect(getReservationSeconds(held())).toBeGreaterThan(0);

    await app.control.intervene({ verb: 'DELETE', path: '/app/reservations/{id}', loseAnswer });
    expect((await dispatch(deleteReservation.initiate(data?.reservation.id ?? 0))).error).toBeUndefined();
    expect([hasActiveReservation(held()), getReservationSeconds(held())]).toEqual([false, 0]);
  });

  test('a reservation that is made while another is being cancelled stays', async () => {
    const { dispatch } = app.store;
    await dispatch(getActiveReservation.initiate(undefined, FRESH));
    const { data } = await dispatch(createReservation.initiate(EVSE));
    const id = data?.reservation.id ?? 0;
    const body = { reservation: { ...data?.reservation, status: 'canceled' } };
    const held = await app.control.hold({ verb: 'DELETE', path: '/app/reservations/{id}', status: 200, body });
    const cancelling = dispatch(deleteReservation.initiate(id));
    await held.reached();
    await dispatch(createReservation.initiate(EVSE + 1));
    await held.letGo();
    await cancelling;
    await eventually(() =>
      expect(getActiveReservation.select()(app.store.getState()).data).toMatchObject({
        evseId: EVSE + 1,
        status: 'active',
      }),
    );
  });

  test('a place in the queue counts as held', async () => {
    const queued = { id: 9, evseId: EVSE, status: 'queued' };
    await app.control.intervene({ verb: 'GET', path: '/app/active-reservation', status: 200, body: { queued } });
    await app.store.dispatch(getActiveReservation.initiate(undefined, FRESH));
    expect([hasActiveReservation(held()), isReservationQueued(held())]).toEqual([true, true]);
  });

  test.each([
    ['its own words', { status: 409, body: { message: 'Out of order.' } }, 'Out of order.'],
    ['blank words', { status: 409, body: { message: '  ' } }, t('reservation:failure')],
    ['no answer', { loseAnswer: true, status: 500 }, t('reservation:failure')],
  ])('a refusal with %s shows at the EVSE', async (_, intervention, expected) => {
    const { dispatch } = app.store;
    expect((await dispatch(getReservationRestriction.initiate(EVSE, FRESH))).data).toBe('');
    await app.control.intervene({ verb: 'POST', path: '/app/reservations', ...intervention });
    expect((await dispatch(createReservation.initiate(EVSE))).error).toBeDefined();
    expect(getReservationRestriction.select(EVSE)(app.store.getState()).data).toBe(expected);
  });

  test('a refusal stays, even if an earlier read of the restriction is answered after it', async () => {
    const { dispatch } = app.store;
    const path = '/app/reservations/restriction/{id}';
    const question = await app.control.hold({ verb: 'GET', path, status: 200, body: { restriction: '' } });
    const asked = dispatch(getReservationRestriction.initiate(EVSE, FRESH));
    await question.reached();
    await app.control.intervene({ verb: 'POST', path: '/app/reservations', status: 409 });
    await dispatch(createReservation.initiate(EVSE));
    await question.letGo();
    await asked;
    expect(getReservationRestriction.select(EVSE)(app.store.getState()).data).toBe(t('reservation:failure'));
  });

  test('a reservation whose answer is lost is found, and takes an earlier refusal away', async () => {
    const reserve = async (fault: object) => {
      await app.control.intervene({ verb: 'POST', path: '/app/reservations', ...fault });
      await app.store.dispatch(createReservation.initiate(EVSE));
      return getReservationRestriction.select(EVSE)(app.store.getState()).data;
    };
    expect([await reserve({ status: 409 }), await reserve({ loseAnswer: true })]).toEqual([
      t('reservation:failure'),
      '',
    ]);
    expect(held()).toMatchObject({ evseId: EVSE, status: 'active' });
  });

  test('without an EVSE nothing is asked', async () => {
    await app.control.forgetRequests();
    expect((await app.store.dispatch(getReservationRestriction.initiate())).data).toBe('');
    expect(await app.control.requests()).toEqual([]);
  });
});
