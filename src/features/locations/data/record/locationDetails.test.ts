import type { EvseDetails, LocationDetails, LocationZone } from '@/backend_client';

import { getEvse } from './getEvse';
import { isLocationStale } from './locationDetails';
import { mapToLocationsObj } from './mapToLocationsObj';

const evse = (id: number, identifier: string, emi3Identifier?: string) =>
  ({ id, identifier, emi3Identifier }) as EvseDetails;
const zone = (...evses: EvseDetails[]): LocationZone => ({ evses });

const zones = [zone(evse(5, 'A-1'), evse(6, 'A-2', 'DE*ABC*E6')), zone(evse(7, '5'))];

test.each([
  ['a-2', 6],
  ['de*abc*e6', 6],
  // Printed on charger 7, though another one has this id.
  [5, 7],
  ['6', 6],
  [8, undefined],
  [0, undefined],
  [undefined, undefined],
])('%j names EVSE %s', (id, expected) => {
  expect(getEvse(id, zones)?.id).toBe(expected);
});

test('without zones there is no EVSE', () => {
  expect(getEvse(5, undefined)).toBeUndefined();
});

test('an answer is kept by ids, with the time of its reading', () => {
  const [first, second] = ['First', 'Second'].map((name) => ({ id: 1, name }) as LocationDetails);
  const now = new Date('2026-12-26T09:30:00Z');
  expect(mapToLocationsObj({ locations: first && second && [first, second] }, now)).toEqual({
    locationsObj: { 1: { id: 1, name: 'Second', detailsCacheTimestamp: '2026-12-26T09:30:00.000Z' } },
    tariffsObj: {},
  });
});

test.each([
  ['never', undefined, false],
  ['at the same time', '2026-12-26T09:30:00Z', false],
  ['a second later', '2026-12-26T09:30:01.000Z', true],
])('a change %s', (_, lastLocationChangedSocketTimestamp, expected) => {
  const details = { detailsCacheTimestamp: '2026-12-26T09:30:00.000Z', lastLocationChangedSocketTimestamp };
  expect(isLocationStale(details as LocationDetails)).toBe(expected);
});
