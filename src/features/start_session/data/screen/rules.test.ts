import type { EvseLookupResult, PaymentMethod, Tariff } from '@/backend_client';

import { readLookup } from '../charger_code/readLookup';
import { reservationControls, type ReservationFacts } from './reservationControls';
import { costsMoney, getOneSignalStartSessionInAppMessage, mustChooseMethod } from './startRules';

const free = { id: 1, canReserve: true, isAvailable: true };
const taken = { ...free, isAvailable: false };
const queue = { isQueueEnabled: true, canStart: false };

test.each<[string, Partial<ReservationFacts>, string]>([
  ['a free EVSE', {}, 'isOffered isEnabled'],
  ['an EVSE that the backend has refused', { isRestricted: true }, 'isOffered'],
  ['an EVSE that can’t be reserved', { evse: { ...free, canReserve: false } }, 'isEnabled'],
  ['no minutes', { reservationMinutes: 0 }, 'isEnabled'],
  ['a queue', { ...queue, evse: taken }, 'isOffered isEnabled hasQueueNotice'],
  ['a free EVSE, where there are queues', queue, 'isOffered isEnabled'],
  ['a queue, for who has reserved elsewhere', { ...queue, evse: taken, reservedEvseId: 2 }, 'isOffered'],
  ['the user’s own', { ...queue, evse: taken, reservedEvseId: 1 }, 'isReservedHere isOffered'],
])('reserving: %s', (_, facts, expected) => {
  const controls = reservationControls({
    evse: free,
    isEnabled: true,
    reservationMinutes: 15,
    reservedEvseId: undefined,
    isRestricted: false,
    canStart: true,
    ...facts,
  });
  expect(
    Object.entries(controls)
      .flatMap(([name, holds]) => (holds ? [name] : []))
      .join(' '),
  ).toBe(expected);
});

const card = { id: 1, methodType: 'card', name: 'Visa' } as PaymentMethod;
const expired = { ...card, hasExpired: true };
test.each<[string, Partial<Parameters<typeof mustChooseMethod>[1]>, boolean]>([
  ['a method that pays by itself', { paymentType: 'card', paymentMethods: [card], offeredMethods: [card] }, false],
  ['two companies’', { paymentMethods: [card, card], offeredMethods: [card, card] }, true],
  ['not known yet', {}, true],
  ['none: the backend tells what to do', { paymentMethods: [] }, false],
  ['none that pays there: the same', { paymentMethods: [card] }, false],
  ['none that is valid: the same', { paymentMethods: [expired], offeredMethods: [expired] }, false],
])('with these methods the driver has to choose before a start: %s', (_, method, expected) => {
  const tariff = { priceType: 'duration+energy' } as Tariff;
  expect(mustChooseMethod({ evse: { tariffId: 1 }, tariff }, { offeredMethods: [], ...method })).toBe(expected);
});

test.each([
  ['a free tariff', 1, { priceType: 'free' }, false],
  ['none', null, undefined, false],
  ['a tariff that isn’t told', 1, undefined, true],
])('who pays is named at this tariff: %s', (_, tariffId, tariff, expected) => {
  expect(costsMoney({ evse: { tariffId }, tariff: tariff as Tariff | undefined })).toBe(expected);
});

test.each([
  ['dc', true, { triggerKey: 'start-session', triggerValue: 'dc' }],
  ['dc', false, undefined],
  ['ac', true, undefined],
] as const)('the message at an %s charger, wanted: %s', (currentType, isWanted, message) => {
  const triggers = { startSessionAC: false, startSessionDC: true };
  expect(getOneSignalStartSessionInAppMessage({ currentType }, { triggers }, isWanted)).toEqual(message);
});

const location = (id: number) => ({
  id,
  zones: [{ evses: [{ id: 7, identifier: '100', emi3Identifier: 'DE*CHD*E100' }] }],
});
test.each([
  ['de*chd*e100', [location(1)], { place: { locationId: 1, evseId: 7 } }],
  ['100', [location(1), location(2)], undefined],
  ['101', [location(1)], undefined],
  ['100', [], undefined],
])('looking %s up', (code, locations, found) => {
  expect(readLookup({ locations } as EvseLookupResult, code)).toEqual(found);
});
