import { t } from '@/app/localisation/texts';
import type { ChargingSession, EvseDetails, LocationDetails, Tariff } from '@/backend_client';

import { calculateDistance, formatDistance, readPosition } from './distances';
import { getEvseStatusScore, isEVSEAvailable, type UsersClaims } from './evseRules';
import { evseStatusOf } from './evseStatusOf';
import { getConnectorsForLocation } from './getConnectorsForLocation';
import { hostOf, takesSavedMethodsOnly } from './otherOperators';
import { shortPriceOf } from './shortPriceOf';

const evse = (fields: object) =>
  ({ id: 1, identifier: 'A1', status: 'available', isAvailable: true, ...fields }) as EvseDetails;
const charging = (fields: object = {}): UsersClaims => ({
  activeSession: { evseId: 'A1', ...fields } as ChargingSession,
});

test.each<[object, UsersClaims, string, string, number]>([
  [{ status: 'charging' }, charging(), 'charging', 'available', -4],
  [{ status: 'charging' }, charging({ evseId: '1' }), 'occupied', 'inUse', 0],
  [{ status: 'reserved', reservationId: 7 }, { activeReservation: { id: 7, evseId: 1 } }, 'reserved', 'available', -3],
  [{ status: 'reserved', reservationId: 8 }, { activeReservation: { id: 7, evseId: 1 } }, 'reserved', 'inUse', 0],
  [{ status: 'reserved', reservationId: 7 }, {}, 'reserved', 'inUse', 0],
  [{}, {}, 'available', 'available', -2],
  [{ isTemporarilyUnavailable: true }, {}, 'unknown', 'unknown', -1],
  [{ status: 'new to us' }, {}, 'out of order', 'inUse', 0],
])('an EVSE with %j, for a user with %j', (fields, claims, label, style, score) => {
  const [key, look] = evseStatusOf(evse(fields), claims);
  expect([t(key).toLowerCase(), look, getEvseStatusScore(evse(fields), claims)]).toEqual([label, style, score]);
});

test('a reserved EVSE is available only to the user who has reserved it', () => {
  const taken = evse({ isAvailable: false, reservationId: 7 });
  expect([7, 8, undefined].map((id) => isEVSEAvailable(taken, id))).toEqual([true, false, false]);
  expect(isEVSEAvailable(evse({ isAvailable: false }), undefined)).toBe(false);
});

test.each([
  [3, 3, false, undefined],
  [3, 7, true, 7],
  [undefined, 7, true, 7],
  [3, null, true, undefined],
  [undefined, null, false, undefined],
])('the operator %s’s driver at the operator %s’s EVSE: saved methods alone %s, host %s', (own, its, isSo, host) => {
  expect([takesSavedMethodsOnly(own, its), hostOf(evse({ operatorId: its }), { operatorId: own })]).toEqual([
    isSo,
    host,
  ]);
});

test.each<[Partial<Tariff>, string]>([
  [{ priceType: 'flat rate', priceForSession: 2.5 }, '€2.5'],
  [{ priceType: 'duration+energy', priceForEnergy: '0.3' }, '€0.3/kWh'],
  [{ priceType: 'duration+energy', priceForEnergy: 0.3, priceForDuration: 0.05 }, 'View price'],
  [{ priceType: 'duration+energy', priceForEnergy: null, priceForDuration: 1, pricingPeriodInMinutes: 15 }, '€1/15min'],
  [{ priceType: 'charging not allowed' }, ''],
])('%j in short', (tariff, text) => {
  expect(shortPriceOf(tariff as Tariff, (amount) => `€${amount}`, t)).toBe(text);
});

test('a plug is shown once, where it first stands, on a free EVSE', () => {
  const plugs = (...icons: string[]) => icons.map((icon) => ({ icon }));
  const evses = [
    evse({ status: 'faulted', connectors: plugs('ccs2', 'type2') }),
    evse({ id: 2, connectors: plugs('ccs2', 'nacs') }),
  ];
  const entries = getConnectorsForLocation({ zones: [{ evses }] } as LocationDetails, 2);
  expect(entries.map((entry) => [entry.connector.icon, entry.evse.id])).toEqual([
    ['ccs2', 2],
    ['type2', 1],
  ]);
});

test('the distance of one degree of latitude', () => {
  const [from, to] = [
    { latitude: 52, longitude: 13 },
    { latitude: 53, longitude: 13 },
  ];
  const texts = (['metric', 'imperial'] as const).map((units) =>
    formatDistance(calculateDistance(from, to, units), units, (value, digits) => `<${value.toFixed(digits)}>`),
  );
  expect(texts).toEqual(['<111.2> km', '<69.1> mi']);
  expect(['53, 13', '53', null].map(readPosition)).toEqual([to, undefined, undefined]);
});
