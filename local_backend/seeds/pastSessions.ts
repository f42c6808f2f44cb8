/*
 * Builds the finished charging sessions that drivers find in their history. `liveThrough` creates
 * a session, lets time pass in steps through the same `passTime` rule, so that energy and amounts
 * come from the rules and aren't typed in, and then closes it as paid. `pastSessions` calls it for
 * every visit and only afterwards adds what sets a session apart, because closing overwrites the
 * payment fields. The times all count back from the `now` that is passed in.
 */
import { localTime } from '../rules/localTime';
import { passTime } from '../rules/passTime';
import { endedAt, homeSchedule } from '../rules/schedules';
import { evsesOf } from '../world/find';
import { newSession } from '../world/newSession';
import type { Operator } from '../world/Operator';
import type { Session } from '../world/Session';
import type { World } from '../world/World';
import { rareEndings } from './rareEndings';
import { ANNA, CARLA, PAULA } from './drivers';

/**
 * Anna's ids run from 30001 to 30034. The unpaid session has 30901 and the rare ones start at
 * 30911, so `COUNT` has to stay at 900 or below.
 */
const FIRST_ID = 30_001;
const COUNT = 34;
const STEP_SECONDS = 600;
const DAY = 86_400_000;

interface Visit {
  id: number;
  userId: number;
  placeIndex: number;
  isAtHome: boolean;
  startedAt: number;
  steps: number;
}

type Known = Pick<World, 'places' | 'tariffs' | 'chargers' | 'currencies'>;

const liveThrough = (world: Known, operator: Operator, visit: Visit): Session => {
  const place = [...world.places.values()][visit.placeIndex];
  const publicEvse = place && evsesOf(place)[0];
  const homeEvse = world.chargers.get(601)?.record.evses[0];
  const evse = visit.isAtHome ? homeEvse : publicEvse;
  // A visit at home needs a valid `placeIndex` too, since this check asks for the public place in
  // either case.
  if (!evse || !place || !publicEvse) throw new Error('A seeded session has no charger.');
  const session = newSession(world, {
    id: String(visit.id),
    userId: visit.userId,
    evse,
    locationId: visit.isAtHome ? null : place.details.id,
    tariff: visit.isAtHome ? null : (world.tariffs.get(publicEvse.tariffId ?? 0) ?? null),
    operator,
    isPersonal: visit.isAtHome,
    startedAt: new Date(visit.startedAt).toISOString(),
  });
  let now = visit.startedAt;
  for (let step = 0; step < visit.steps; step++) {
    // The clock moves before the step is counted, so `passTime` gets the end of the step. After
    // the loop `now` is the moment of stopping: four steps give 40 minutes.
    now += STEP_SECONDS * 1000;
    const local = localTime(now, operator.timeZone);
    const charger = visit.isAtHome
      ? { type: 'ac' as const, maxPower: 11_000 }
      : { type: publicEvse.currentType, maxPower: publicEvse.maxPower };
    passTime(session, { seconds: STEP_SECONDS, now, local, lead: 0, charger });
  }
  // Each step gets several readings: a longer silence would be drawn as no power.
  const steps = session.record.powerStats?.history ?? [];
  // A reading at 10:10 becomes five with the same value, at 10:02, 10:04, 10:06, 10:08 and 10:10.
  // The first reading also gets one at 10:00, so that the curve begins with its step.
  const history = steps.flatMap(({ timestamp, value }, index) =>
    [...(index === 0 ? [STEP_SECONDS] : []), 480, 360, 240, 120, 0].map((seconds) => ({
      timestamp: new Date(Date.parse(timestamp) - seconds * 1000).toISOString(),
      value,
    })),
  );
  Object.assign(session.record, {
    powerStats: { history },
    status: 'finished',
    stopReason: 'standard_stop',
    stoppedAt: new Date(now).toISOString(),
    power: 0,
    summarySeen: true,
    idleFeeEligible: false,
    paymentStatus: 'paid',
    canChangePaymentMethod: false,
    amountDue: 0,
  });
  session.hasReceipt = true;
  return session;
};

/** Anna's last four months, oldest first, the one session that Carla still has to pay, and Paula's. */
export const pastSessions = (world: Known, operator: Operator, now: number): Session[] => {
  const sessions = Array.from({ length: COUNT }, (_, index) => {
    // Session 0 starts 34 * 3.6 = 122.4 days back. The shift of at most 20,000,000 ms, about five
    // and a half hours, is far smaller than the 3.6 days between sessions, so the order holds. As
    // 7 and 60 share no factor, the 34 place indexes all differ.
    const session = liveThrough(world, operator, {
      id: FIRST_ID + index,
      userId: ANNA,
      placeIndex: (index * 7) % 60,
      isAtHome: index % 3 === 1,
      startedAt: now - (COUNT - index) * 3.6 * DAY - (index % 5) * 5_000_000,
      steps: 3 + (index % 6),
    });
    const { record } = session;
    if (record.isPersonal) {
      // Energy is divided by 1000 to get kWh: 5500 gives 5.5 * 0.32, stored as the string "1.76".
      // Tariff 31 has the same price.
      record.electricityCost = ((record.energy / 1000) * 0.32).toFixed(2);
      record.electricityCostCurrencyId = 1;
      const plan = homeSchedule({}, Date.parse(record.startedAt ?? ''), 'Europe/Berlin');
      record.smartChargingSchedule = endedAt(plan, Date.parse(record.stoppedAt ?? ''));
      record.canToggleReimbursementEligibility = true;
      record.reimbursementEligibility = true;
    } else {
      record.paymentMethodId = 201;
      record.paymentMethodType = 'card';
      record.paymentDetails = { type: 'card', methodType: 'card', methodId: 201 };
      // Among the public sessions this picks indexes 0, 8, 12, 20, 24 and 32; 4, 16 and 28 are at
      // home.
      record.isUsingChargingAllowance = index % 4 === 0;
    }
    return session;
  });

  const visit = { id: 30_901, userId: CARLA, placeIndex: 3, isAtHome: false, startedAt: now - 2 * DAY, steps: 4 };
  const unpaid = liveThrough(world, operator, visit);
  Object.assign(unpaid.record, {
    paymentStatus: 'failed',
    amountDue: unpaid.record.totalAmount,
    failureReason: 'Your card was declined.',
    paymentMethodId: 221,
    paymentMethodType: 'card',
  });
  unpaid.hasReceipt = false;

  // Integer keys are listed in ascending order, so the eight endings start from eight days ago
  // down to one day ago.
  const rare = Object.entries(rareEndings).map(([id, end], index, all) => {
    const startedAt = now - (all.length - index) * DAY;
    const session = liveThrough(world, operator, { ...visit, id: Number(id), userId: PAULA, startedAt });
    end(session);
    // Read only after `end` has run, as that may replace the status `paid`.
    session.hasReceipt = session.record.paymentStatus === 'paid';
    return session;
  });
  return [...sessions, unpaid, ...rare];
};
