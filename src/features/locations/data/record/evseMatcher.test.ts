import { evseMatcher } from './evseMatcher';

const evse = { id: 20_001, identifier: '400101', emi3Identifier: 'DE*ABC*E400101' };

test.each([
  ['400101', true],
  [400_101, true],
  ['20001', true],
  ['de*abc*e400101', true],
  ['400102', false],
  [0, false],
  ['', false],
  [undefined, false],
])('%j names the EVSE: %s', (id, expected) => {
  expect(evseMatcher(evse, id)).toBe(expected);
});

test('without an EVSE nothing matches', () => {
  expect([evseMatcher(undefined, 'null'), evseMatcher({ ...evse, emi3Identifier: null }, 'null')]).toEqual([
    false,
    false,
  ]);
});
