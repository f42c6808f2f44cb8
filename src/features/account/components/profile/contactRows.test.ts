import { t } from '@/app/localisation/texts';

import { contactRows } from './contactRows';

const countryList = [{ key: 'DE', label: 'Germany', states: [{ key: 'BE', label: 'Berlin' }] }];
const texts = (facts: Pick<Parameters<typeof contactRows>[0], 'profile' | 'fields'>) =>
  contactRows({ ...facts, countryList, stateLabel: 'State', t }).map(({ type, text }) => [type, text]);

test('the operator decides which rows there are, not their order', () => {
  const fields = { city: 'enabled', phone: 'disabled', email: 'verified_unique' } as const;
  expect(texts({ profile: { id: 1, email: 'a@b.c', phone: '1', address: 'x', city: null }, fields })).toEqual([
    ['email', 'a@b.c'],
    ['city', ''],
  ]);
  expect(texts({ profile: { id: 1 }, fields: undefined })).toEqual([]);
});

test.each([
  ['DE', 'BE', 'Germany', 'Berlin'],
  ['DE', 'Elsewhere', 'Germany', 'Elsewhere'],
  ['XX', 'BE', '', 'BE'],
])('country %s and state %s read "%s" and "%s"', (country, state, countryText, stateText) => {
  expect(texts({ profile: { id: 1, country, state }, fields: { country: 'required', state: 'enabled' } })).toEqual([
    ['country', countryText],
    ['state', stateText],
  ]);
});
