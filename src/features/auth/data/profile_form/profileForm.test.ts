/*
 * Covers the plain functions behind the profile form: which fields are shown, how each is
 * validated, what a field starts with, what is sent on saving and how a country's state field is
 * labelled. One set of field types, worked out from an operator's configuration, serves the tests
 * of visibility and validation. The tests of the operator country go through the app's storage, so
 * there the value has to be written before the function is called.
 */
import { t } from '@/app/localisation/texts';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { ProfileFields } from '@/backend_client';

import { fieldsOfForm, getFieldsValidation, isFieldShown } from './getFieldsValidation';
import {
  getFieldsDefaultValues,
  getInitialPhoneCountry,
  getOperatorCountry,
  profileChange,
  stateAfterCountryChange,
} from './profileFormValues';
import { formatSubdivisionLabel, getCountrySubdivisionType, getSubdivisionLabel } from './subdivisionLabel';

const types = fieldsOfForm({
  fields: {
    email: 'verified',
    phone: 'enabled',
    city: 'required',
    iban: 'enabled',
    state: 'disabled',
    limitChargingWhenProfileIncomplete: 'all_charging',
  },
} satisfies ProfileFields);

test('the operator decides which fields there are', () => {
  expect(Object.keys(types).filter((name) => isFieldShown(types[name]))).toEqual(['email', 'phone', 'city', 'iban']);
});

test.each<[string, string | undefined, string | null]>([
  ['email', 'anna', 'The e-mail field must be a valid email address.'],
  ['email', 'anna@charge.demo', null],
  ['city', '', 'required'],
  ['city', undefined, 'required'],
  ['phone', undefined, null],
  ['phone', '', null],
  ['phone', '12', 'The phone number you entered is invalid.'],
  ['phone', '088 812 3456', null],
  ['iban', 'DE00 1234', 'The IBAN is invalid.'],
  ['iban', 'DE89 3704 0044 0532 0130 00', null],
])('%s with "%s": %s', async (name, value, message) => {
  // The second argument is the phone's country: with BG, "088 812 3456" is valid without a
  // dialling code.
  const check = getFieldsValidation(types, 'BG')[name]?.validate(value);
  // For a null message, awaiting the check is itself the assertion: a rejected validation would
  // fail the test.
  await (message === null ? check : expect(check).rejects.toThrow(message));
});

test('what is hidden, or filled in by the single sign-on, has no rule: nobody could correct it', () => {
  expect(Object.keys(getFieldsValidation(types, 'BG', ['city', 'phone']))).toEqual(['email', 'iban']);
});

test.each([
  ['a number typed at home', { phone: '088 812 3456' }, true, { phone: '+359888123456' }],
  ['another number with its own code', { phone: '+447911123456' }, false, { phone: '+447911123456' }],
  ['the stored number', { phone: '+359887654321' }, true, {}],
  ['emptied by another dialling code', { phone: '' }, false, {}],
  ['emptied by the user', { phone: '' }, true, { phone: '' }],
])('saving %s', (_, phone, isPhoneTouched, sent) => {
  const others = { city: 'Sofia', address: '' };
  // The state goes from null to '' and the e-mail stays as it is, so neither may turn up in the
  // change. The city is new and the address was emptied, so both must.
  const stored = { city: null, address: 'Vitosha 1', state: null, email: 'a@charge.demo', phone: '+359887654321' };
  const change = profileChange({ ...others, state: '', email: 'a@charge.demo', ...phone }, stored, {
    phoneCountry: 'BG',
    isPhoneTouched,
  });
  // In the first row the leading 0 gives way to the code of BG: "088 812 3456" is sent as
  // "+359888123456".
  expect(change).toEqual({ ...others, ...sent });
});

test('another country has another state, the stored one its own', () => {
  const profile = { country: 'US', state: 'CA' };
  expect(['BG', 'US'].map((country) => stateAfterCountryChange(country, profile))).toEqual(['', 'CA']);
});

test.each([
  [{ phone: '+359888123456', country: 'DE' }, 'BG'],
  [{ phone: 'none', country: 'DE' }, ''],
  [{ phone: null, country: 'DE' }, 'DE'],
  [{ country: '' }, 'GB'],
])('%j starts with the dialling code of "%s"', (profile, country) => {
  // A stored phone wins over the country, even when no country can be read from it: "none" gives
  // '' and not DE. Without a phone the profile's country counts, and GB comes in only when that is
  // empty too.
  expect(getInitialPhoneCountry(profile, 'GB')).toBe(country);
});

test('the operator country counts where the form offers it', () => {
  const countries = [{ key: 'BG', label: 'Bulgaria', states: [] }];
  Storage.set(StorageKeyEnum.OPERATOR_COUNTRY, 'BG');
  // Without a list of countries the form offers none, so even a stored BG gives ''.
  expect([getOperatorCountry(countries), getOperatorCountry()]).toEqual(['BG', '']);
  Storage.set(StorageKeyEnum.OPERATOR_COUNTRY, 'All Other');
  expect(getOperatorCountry(countries)).toBe('');
});

test('empty fields are absent from the form', () => {
  // Only null is dropped. The empty phone stays, as '' is a value that a text field can hold.
  expect(getFieldsDefaultValues({ id: 1, city: null, phone: '', flags: {} })).toEqual({ id: 1, phone: '', flags: {} });
});

test('a country names its parts', () => {
  const subdivisions = [{ country: 'DE', subdivisionType: 'bundesland' as const }];
  const labels = ['DE', 'BG', undefined].map((country) =>
    formatSubdivisionLabel(getSubdivisionLabel(getCountrySubdivisionType(country, subdivisions), t)),
  );
  expect(labels).toEqual(['State (Bundesland)', 'State/Province/Region', 'State/Province/Region']);
  expect(getSubdivisionLabel('canton', t)).toBe('State');
  // Words are runs of unaccented letters and digits, so "ä" splits "ländli" into "l" and "ndli",
  // and each gets its own capital. "2nd" starts with a digit and stays as it is.
  expect(formatSubdivisionLabel('COUNTY_ländli 2nd')).toBe('County/LäNdli 2nd');
});
