import type { ChargingSession, HttpError, PaymentMethod, SDK } from '@/backend_client';
import { createControlClient, type ControlClient } from '../controlClient';
import { createLocalBackend, type LocalBackend } from '../createLocalBackend';
import { ANNA, BEN } from '../seeds/drivers';
import { driveAs } from '../testing/driveAs';
import { listenAs, type Listener } from '../testing/listenAs';

const FREE_EVSE = 20_001;
const FREE_PLACE = 1001;
const ANNAS_CHARGER = 601;

/** At this speed a minute passes in a tenth of a second. */
const SPEED = 600;

let backend: LocalBackend;
let control: ControlClient;
let anna: SDK;
let listener: Listener;

const withStatus = (status: string) => (payload: { session: ChargingSession }) => payload.session.status === status;

beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true, speed: SPEED });
  control = createControlClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(async () => {
  await control.reset();
  anna = await driveAs(backend.url, 'anna');
  const channels = ['locations', `private-user.${ANNA}`];
  listener = await listenAs(backend.url, channels, anna.getToken()?.accessToken);
});
afterEach(() => listener.close());

const start = async (paymentMethodId?: number): Promise<ChargingSession> =>
  (await anna.sessions().createSessionStart({ payload: { evseId: FREE_EVSE, paymentMethodId } })).session;

const evse = async () => {
  const { locations } = await anna.locations().createLocations({ payload: { locations: { [FREE_PLACE]: '' } } });
  return locations[0]?.zones[0]?.evses[0];
};

describe('a public session', () => {
  test('starts, charges, stops, is paid and frees its charger', async () => {
    const { id, ...started } = await start(201);
    expect(started).toMatchObject({ status: 'starting', totalAmount: 0, idleFeePrice: 0.2 });
    expect(await evse()).toMatchObject({ isAvailable: false });

    await listener.hear('SessionChanged', ({ session }: { session: ChargingSession }) => session.energy > 5000);
    expect(await anna.sessions().getSessionOngoing({})).toMatchObject([{ locationId: FREE_PLACE, sessions: [{ id }] }]);
    expect(await evse()).toMatchObject({ status: 'charging' });

    await anna.sessions().createSessionEnd({ session_id: id });
    await listener.hear('AllSessionReceiptsAreIssued');
    const { session } = await anna.sessions().getSessionBySessionId({ session_id: id });
    expect(session).toMatchObject({ status: 'finished', stopReason: 'standard_stop', paymentStatus: 'paid' });
    // The last 3.5 kWh of the subscription's allowance are free.
    expect(session.freeEnergyWh).toBe(3500);
    expect(session.totalAmount).toBeCloseTo(0.5 + (session.energy / 1000 - 3.5) * 0.64, 1);
    expect(Date.parse(session.startedAt ?? '')).toBeLessThan(Date.now() - session.duration * 900);
    expect(await evse()).toMatchObject({ status: 'available', isAvailable: true });

    const names = listener.names();
    expect(names.slice(0, 2)).toEqual(['EVSEBecameUnavailable', 'SessionChanged']);
    expect(names.lastIndexOf('SessionChanged')).toBeLessThan(names.lastIndexOf('SessionEnded'));
  });

  test('that starts before the cable is in waits for it', async () => {
    await control.setPlugIn(false);
    expect(await start(201)).toMatchObject({ status: 'waiting_for_start' });
    await control.setPlugIn(true);
    await listener.hear('SessionChanged', withStatus('active'));
  });

  test('that waits for its car is stopped at no cost, and frees its charger', async () => {
    await control.setPlugIn(false);
    const { id } = await start(201);
    await anna.sessions().createSessionEnd({ session_id: id });
    const { payload } = await listener.hear('SessionEnded');
    expect(payload).toMatchObject({ session: { status: 'finished', totalAmount: 0, paymentStatus: 'paid' } });
    await listener.hear('EVSEBecameAvailable');
  });

  test('fails when no car is plugged in, and frees its charger', async () => {
    await control.setPlugIn(false);
    await start(201);
    const { payload } = await listener.hear('SessionEnded');
    expect(payload).toMatchObject({ session: { status: 'failed', stopReason: 'timeout' } });
    await listener.hear('EVSEBecameAvailable');
  });

  test('waits until the driver has confirmed the payment with the bank', async () => {
    const { scaPendingTransaction } = await start(202);
    expect(scaPendingTransaction).toMatchObject({ status: 'pending' });
    await fetch(scaPendingTransaction?.scaMeta?.successUrl ?? '');
    const { payload } = await listener.hear('SessionChanged', withStatus('active'));
    expect(payload).toMatchObject({ session: { scaPendingTransaction: null } });
  });

  test('is declined by the bank once it starts, not when its driver looks at the charger', async () => {
    const declined: PaymentMethod = {
      id: 204,
      name: 'Visa 0341',
      methodType: 'card',
      cardNetwork: 'visa',
      default: true,
      hasExpired: false,
    };
    await control.changeUser('anna@charge.demo', { paymentMethods: [declined] });
    await anna.sessions().optionsSessionStart({ payload: { evseId: FREE_EVSE, paymentMethodId: 204 } });
    await expect(start(204)).rejects.toMatchObject({
      response: { status: 405, data: { errorType: 'pre_authorization_failed' } },
    });
    expect(await evse()).toMatchObject({ isAvailable: true });
  });

  test('that is stopped at once has charged until it stood still', async () => {
    await control.setSpeed(20);
    const { id } = await start(201);
    await listener.hear('SessionChanged', withStatus('active'));
    await anna.sessions().createSessionEnd({ session_id: id });
    await listener.hear('SessionEnded');
    await control.setSpeed(SPEED);
    const { session } = await anna.sessions().getSessionBySessionId({ session_id: id });
    expect(session.duration).toBeGreaterThanOrEqual(5);
    expect(session.energy).toBeGreaterThan(0);
  });

  test('is paid from the balance and ends when that is used up', async () => {
    await control.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 3, currencyId: 1 }] } });
    await start();
    const { payload } = await listener.hear('SessionEnded');
    expect(payload).toMatchObject({ session: { stopReason: 'balance_exceeded' } });
  });

  test('can be started and ended twice without harm', async () => {
    const first = await start(201);
    expect((await start(201)).id).toBe(first.id);
    const end = () => anna.sessions().createSessionEnd({ session_id: first.id });
    await Promise.all([end(), end()]);
    await listener.hear('SessionEnded');
    expect((await end()).session?.status).toBe('finished');
  });

  test('stays in a status for as long as a test holds it', async () => {
    await control.holdSessions('starting');
    const { id } = await start(201);
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect((await anna.sessions().getSessionBySessionId({ session_id: id })).session.status).toBe('starting');
    await control.holdSessions();
    await listener.hear('SessionChanged', withStatus('active'));
  });

  test('pays for its place from the stop on, until the cable is out', async () => {
    await control.holdSessions('finished');
    const { id } = await start(201);
    const read = async () => (await anna.sessions().getSessionBySessionId({ session_id: id })).session;
    await listener.hear('SessionChanged', withStatus('active'));
    await anna.sessions().createSessionEnd({ session_id: id });
    await listener.hear('SessionEnded');
    const stopped = await read();
    expect(stopped).toMatchObject({ power: 0, idleFeeEligible: true, lastPeriod: { state: 'idle' } });

    await control.holdSessions();
    await listener.hear('AllSessionReceiptsAreIssued');
    const idlePeriod = Number(stopped.idlePeriod) + 30;
    expect(await read()).toMatchObject({ idlePeriod, idleFeeEligible: false, paymentStatus: 'paid' });
  });
});

test('each reason against a start has its status', async () => {
  const ben = await driveAs(backend.url, 'ben');
  const carla = await driveAs(backend.url, 'carla');
  const guest = await driveAs(backend.url, 'ben');
  guest.setDeviceId('phone');
  await guest.acquireAdHocToken('DE');
  const refusal = (driver: SDK, evseId: number, paymentMethodId?: number) =>
    driver
      .sessions()
      .optionsSessionStart({ payload: { evseId, paymentMethodId } })
      .then(
        () => 'allowed',
        (error: HttpError) => error.response?.status,
      );
  const { locations } = await anna.locations().createLocations({ payload: { locations: { 1002: '', 1111: '' } } });
  const evses = locations.flatMap(({ zones }) => zones.flatMap((zone) => zone.evses));
  const idOf = (find: (evse: (typeof evses)[number]) => boolean) => evses.find(find)?.id ?? 0;

  expect(await refusal(anna, FREE_EVSE, 201)).toBe('allowed');
  expect(await refusal(anna, 1)).toBe(404);
  expect(
    await refusal(
      anna,
      idOf(({ isAvailable }) => !isAvailable),
      201,
    ),
  ).toBe(404);
  expect(await refusal(anna, FREE_EVSE, 203)).toBe(405);
  expect(
    await refusal(
      anna,
      idOf(({ tariffId }) => tariffId === 18),
      201,
    ),
  ).toBe(408);
  expect(await refusal(ben, FREE_EVSE)).toBe(418);
  expect(await refusal(carla, FREE_EVSE)).toBe(402);
  expect(await refusal(guest, FREE_EVSE, 1)).toBe(418);

  await control.changeUser('ben@charge.demo', { profile: { email_verified_at: null } });
  expect(await refusal(ben, FREE_EVSE)).toBe(425);
  await control.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 0, currencyId: 1 }] } });
  expect(await refusal(anna, FREE_EVSE)).toBe(403);
  await start(201);
  await anna.sessions().createSessionStart({ payload: { evseId: FREE_EVSE + 1, paymentMethodId: 201 } });
  expect(await refusal(anna, FREE_EVSE + 2, 201)).toBe(409);
});

describe('a reservation', () => {
  const reserve = async (evseId: number) =>
    (await anna.reservations().createReservation({ payload: { evseId } })).reservation;

  test('holds a free charger until its minutes are over', async () => {
    expect(await reserve(FREE_EVSE)).toMatchObject({ status: 'active', periodMinutes: 15 });
    expect(await evse()).toMatchObject({ status: 'reserved', isAvailable: false, reservationId: expect.any(Number) });
    const asked = { evseId: FREE_EVSE };
    expect(await anna.reservations().getReservationRestrictionByEvseId(asked)).toEqual({ restriction: '' });
    await listener.hear('ReservationChanged', ({ reservation }: { reservation: { status: string } }) => {
      return reservation.status === 'expired';
    });
    expect(await evse()).toMatchObject({ status: 'available', reservationId: null });
  });

  test('waits for a charger in use and moves up when it becomes free', async () => {
    await control.changeOperator('DE', { global: { features: { reservations: { isQueueEnabled: true } } } });
    const ben = await driveAs(backend.url, 'ben');
    await ben.reservations().createReservation({ payload: { evseId: FREE_EVSE } });
    const queued = await reserve(FREE_EVSE);
    expect(queued).toMatchObject({ status: 'queued' });
    expect(await anna.reservations().getActiveReservation({})).toEqual({ queued });
    await listener.hear('ReservationChanged', ({ reservation }: { reservation: { status: string } }) => {
      return reservation.status === 'active';
    });
    expect(await evse()).toMatchObject({ status: 'reserved', reservationId: queued.id });
  });
});

describe('a charger at home', () => {
  test('shows itself occupied to the others, and by whom to its owner', async () => {
    const ben = await driveAs(backend.url, 'ben');
    const [charger] = await ben.personal().getPersonalChargePoints({});
    expect(charger).toMatchObject({ id: ANNAS_CHARGER, isOwner: false, ownerName: 'Anna Bergmann', sharing: null });
    await ben.sessions().createSessionStart({ payload: { evseId: charger?.evses[0]?.id ?? 0 } });
    const { payload } = await listener.hear('PersonalEVSEStatusChange');
    expect(payload).toMatchObject({
      evse: { status: 'occupied', session: { isOwner: false, memberName: 'Ben Okafor' } },
    });
  });

  test('that is restarted while a charge begins comes back with that charge', async () => {
    await control.setSpeed(20);
    const evseOf = async () =>
      (await anna.personal().getPersonalChargePoints({})).find(({ id }) => id === ANNAS_CHARGER)?.evses[0];
    const { session } = await anna.sessions().createSessionStart({ payload: { evseId: (await evseOf())?.id ?? 0 } });
    await anna.personal().createPersonalChargePointReboot({ charge_point_id: ANNAS_CHARGER });
    await listener.hear('PersonalChargePointStatusChange');
    expect(await evseOf()).toMatchObject({ status: 'charging', session: { id: session.id } });
  });

  test('goes to whoever knows its PIN, once the link to another account is given up', async () => {
    const ben = await driveAs(backend.url, 'ben');
    const claim = (pin: string, confirm: boolean) =>
      ben
        .personal()
        .createPersonalChargePoints({ payload: { id: '610601', pin, confirm } })
        .then(
          ({ isOwner }) => isOwner,
          (error: HttpError) => error.response?.status,
        );
    expect(await claim('0000', true)).toBe(403);
    expect(await claim('4711', false)).toBe(422);
    expect(await claim('4711', true)).toBe(true);
    expect(await listener.hear('PersonalChargePointBecameUnavailable')).toMatchObject({
      payload: { chargePointId: ANNAS_CHARGER },
    });
  });
});

test('money arrives: a top-up changes the balance after the bank has agreed', async () => {
  const payload = { paymentMethodId: 202, enableAutoTopUp: false };
  const refused = await anna
    .topUps()
    .createTopUpPurchase({ top_up_id: 2, payload })
    .catch((error: HttpError) => error);
  const { status, data } = (refused as HttpError).response ?? {};
  expect(status).toBe(428);
  const { transactionId } = data as { transactionId: number };
  await fetch(`${backend.url}/bank/payments/${transactionId}/confirmed`);
  await listener.hear('BalanceUpdated', ({ balance }: { balance: number }) => balance === 68.6);
  expect((await anna.payment().getProfileBalanceHistory()).data[0]).toMatchObject({ note: 'Bonus', amount: 1 });
});

test('a private channel opens to its own user only', async () => {
  const token = anna.getToken()?.accessToken;
  const channels = [`private-user.${BEN}`, 'private-bleInstaller.CHD604.0000', 'private-bleInstaller.CHD604.2604'];
  const spy = await listenAs(backend.url, channels, token);
  spy.close();
  expect(spy.joined).toEqual(['private-bleInstaller.CHD604.2604']);
});
