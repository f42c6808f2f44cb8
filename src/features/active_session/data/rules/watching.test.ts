import type { ChargingSession, EvseDetails, SmartChargingScheduleEntry, Tariff } from '@/backend_client';

import { allowanceLeft } from './allowanceLeft';
import { findActiveSession, type SessionPlace } from './findActiveSession';
import { calculateIdleFees, leadingIdleFeeState } from './idleFees';
import { offPeakNotice } from './offPeakNotice';
import { parsePowerHistory } from './parsePowerHistory';
import { sessionFigures } from './sessionFigures';
import { getCurrentSmartChargingSchedule } from './smartCharging';
import { startPayload } from './startPayload';

const session = (members: Partial<ChargingSession>) => members as ChargingSession;

describe('the session of a screen', () => {
  const groups = [
    {
      locationId: 1,
      sessions: [
        session({ id: '1', evseId: 'A', status: 'failed' }),
        session({ id: '2', evseId: 'A', status: 'active' }),
      ],
    },
    { locationId: 2, sessions: [session({ id: '3', evseId: '500', status: 'active' })] },
  ];
  test.each<[SessionPlace, Partial<EvseDetails> | undefined, string | undefined]>([
    [{}, undefined, '2'],
    [{ evseId: '500', locationId: 2 }, undefined, '3'],
    [{ evseId: 9, locationId: 1 }, { id: 9, identifier: 'a' }, '2'],
    [{ evseId: 9, locationId: 1 }, undefined, undefined],
    [{ evseId: 500, locationId: 1 }, { id: 500, identifier: 'B' }, undefined],
  ])('%j', (place, evse, id) => {
    expect(findActiveSession(groups, place, evse as EvseDetails)?.id).toBe(id);
  });

  const ofNoCharger = { locationId: 3, sessions: [session({ id: '4', evseId: undefined, status: 'active' })] };
  test.each<[SessionPlace, typeof groups, string]>([
    [{}, [ofNoCharger], '4'],
    [{}, [...groups, ofNoCharger], '2'],
    [{ locationId: 3 }, [...groups, ofNoCharger], '4'],
    [{ evseId: 'A', locationId: 1 }, [ofNoCharger, ...groups], '2'],
  ])('%j, where a charger was taken away', (place, all, id) => {
    expect(findActiveSession(all, place, undefined)?.id).toBe(id);
  });
});

test.each<[Parameters<typeof startPayload>[1], object]>([
  [{ isPlatformPay: false }, {}],
  [{ isPlatformPay: false, paymentId: 5, bankTransferType: 'sepa' }, { paymentMethodId: 5 }],
  [
    { isPlatformPay: true, paymentId: 'wallet' },
    { paymentMethodId: 'wallet', walletType: 'googlepay' },
  ],
  [
    { isPlatformPay: false, paymentId: 'bank_transfer', bankTransferType: 'pse' },
    { paymentMethodId: 'bank_transfer', bankTransferType: 'pse' },
  ],
])('a start paid by %j', (method, body) => {
  expect(startPayload({ evseId: 1 }, method)).toEqual({ evseId: 1, ...body });
});

test.each<[Partial<ChargingSession>, (number | null)[]]>([
  [{ status: 'active' }, [1, 2, 0, 4]],
  [{ status: 'active', startedAt: '2026-01-01T10:00:00Z' }, [1, 2, 90, 4]],
  [{ status: 'waiting_for_start' }, [null, null, 0, 4]],
  [{ status: 'unknown' }, [null, null, null, null]],
  [{ status: 'failed', currencyId: undefined }, [1, 2, 3, null]],
  [{ status: 'active', arePricesTaxInclusive: false, totalAmountWithoutTax: 3.5 }, [1, 2, 0, 3.5]],
])('the figures of %j', (members, figures) => {
  const charged = session({ power: 1, energy: 2, duration: 3, totalAmount: 4, currencyId: 1, ...members });
  expect(Object.values(sessionFigures(charged, Date.parse('2026-01-01T10:01:30Z')))).toEqual(figures);
});

test.each([
  ['charging@day', 10, undefined, 0, 'isInAvailableState'],
  ['idle', 10, '4', 0, 'isInGraceState'],
  ['charging', 10, 4, 0, 'isInPausedGraceState'],
  ['idle', 10, 0, 0, 'isInBillableState'],
  ['idle@night', 10, 4, 2, 'isInBillableState'],
  ['charging', 10, 0, 2, 'isInPausedBillableState'],
  ['charging', undefined, undefined, 0, 'isInAvailableState'],
  ['idle', undefined, undefined, 0, 'isInBillableState'],
] as const)('%s, of %s grace minutes %s left, %s billed', (state, grace, left, billed, expected) => {
  const idling = session({ lastPeriod: { state }, idleGraceMinutesLeft: left, totalBillableIdleMinutes: billed });
  const { idleFeeStates } = calculateIdleFees(idling, { idleFeeGracePeriodMinutes: grace } as Tariff, String);
  expect(leadingIdleFeeState(idleFeeStates)).toBe(expected);
});

test.each<[Partial<ChargingSession>, Partial<Tariff>, string]>([
  [{ idleFeePrice: 0.5, idlePricingPeriodInMinutes: 15 }, { priceForIdle: 1 }, '0.5 per 15 min'],
  [{ idleFeePrice: 0.2 }, { priceForIdleAtDay: 1, priceForIdleAtNight: 0.2 }, '0.2 per 1 min, by day 1, at night 0.2'],
  [
    { idleFeePrice: 0 },
    { priceForIdleAtDay: 0.1, priceForIdleAtNight: 0 },
    '0.1 per 1 min, free now, by day 0.1, at night 0',
  ],
  [{ idleFeePrice: 0.1 }, { priceForIdle: 0.1, priceForIdleAtNight: 0 }, '0.1 per 1 min'],
  [{}, { priceType: 'standard', standardTariffIdleFee: 2, pricingPeriodInMinutes: 10 }, '2 per 10 min'],
])('the idle fee of %j at %j', (members, tariff, expected) => {
  const { idleFeeFields: fee } = calculateIdleFees(session(members), tariff as Tariff, String);
  const halves = fee.nightFormattedPrice
    ? `, by day ${fee.dayFormattedPrice}, at night ${fee.nightFormattedPrice}`
    : '';
  const now = fee.isFreeNow ? ', free now' : '';
  expect(`${fee.feeFormattedPrice} per ${fee.idlePricingPeriodInMinutes} min${now}${halves}`).toBe(expected);
});

test.each([
  [180, ['0: 7', '180: 3']],
  [181, ['0: 7', '1: 0', '180: 0', '181: 3']],
  [-400, ['0: 7', '-400: 3']],
])('power readings %i s apart', (seconds, points) => {
  const readings = [
    { timestamp: new Date(0).toISOString(), value: '7' },
    { timestamp: new Date(seconds * 1000).toISOString(), value: 3 },
  ];
  expect(parsePowerHistory(readings).map(({ time, value }) => `${time.getTime() / 1000}: ${value}`)).toEqual(points);
});

test.each([
  [['waiting', 'charging', 'stop'], 0.5, 'charge-wait-charge'],
  [['charging', 'waiting', 'stop'], 1.5, 'charge-wait-after-initial-charge'],
  [['waiting', 'charging', 'stop'], 1.5, 'charging'],
  [['waiting', 'charging', 'stop'], 0, 'charging'],
] as const)('the off-peak notice for %j after %s hours', (types, hours, text) => {
  const at = (hour: number) => new Date(2026, 0, 1, 5, hour * 60);
  const schedule = types.map((type, hour): SmartChargingScheduleEntry => ({ type, timestamp: at(hour).toISOString() }));
  const notice = offPeakNotice(
    {
      evseStatus: 'charging',
      smartCharging: { mode: 'optimised_off_peak_dynamic_pricing', target_charge: { min_kwh: 20 } },
      smartChargingSchedule: schedule,
      currentSmartChargingSchedule: getCurrentSmartChargingSchedule(schedule, at(hours).getTime()),
    },
    { priceType: 'optimised', optimisedTariffStart: '22:00:00' } as Tariff,
    (key, values) => `${key.split('.').at(-1)} ${Object.values(values ?? {}).join()}`,
  );
  expect(notice?.description).toBe(`${text} 20,07:00,22:00`);
});

test.each([
  [0, { maxAllowanceWh: 3500, freeEnergyWh: 0 }, 3500],
  [2400, { maxAllowanceWh: 3500, freeEnergyWh: 2400 }, 1100],
  [4000, { maxAllowanceWh: 3500, freeEnergyWh: 3500 }, 0],
  [4000, { maxAllowanceWh: 3500 }, 0],
  [0, {}, 0],
])('after %d Wh, with %j, so much free energy is left: %d', (energy, period, left) => {
  expect(allowanceLeft({ energy, lastPeriod: { state: 'charging', ...period } })).toBe(left);
});
