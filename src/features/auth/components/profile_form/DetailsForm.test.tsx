import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { Country } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

import { renderInApp } from '../../../../../test/renderInApp';
import { DetailsForm } from './DetailsForm';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('@/shared/country_flag/CountryFlag', () => ({ CountryFlag: () => null }));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const onSubmit = jest.fn();
const countries: Country[] = [
  { key: 'DE', label: 'Germany', states: [{ key: 'BE', label: 'Berlin' }] },
  { key: 'AT', label: 'Austria', states: [] },
];
const profile = { id: 1, firstName: 'Anna', country: 'DE', state: 'BE', phone: '+493023125101' };
const fields = { firstName: 'required', phone: 'enabled', country: 'enabled', state: 'enabled' } as const;

const open = (known: object = profile, others: object = {}) =>
  renderInApp(
    <DetailsForm
      scrollViewRef={createRef()}
      onSubmit={onSubmit}
      isLoading={false}
      profileData={{ id: 1, ...known, fields }}
      countries={countries}
      {...others}
    />,
  );
beforeEach(() => onSubmit.mockClear());

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const choose = async (from: string, to: string) => {
  await press(from);
  await press(to);
};
const save = async () => {
  await press('Save Changes');
  return onSubmit.mock.calls[0]?.[0];
};
const number = () => screen.getByLabelText('Phone');

test('a country that was chosen by mistake changes nothing, and only what has changed is sent', async () => {
  open();
  expect(number()).toHaveProp('value', '3023125101');
  await choose('Germany', 'Austria');
  screen.getByText('+43');
  expect(number()).toHaveProp('value', '');
  await choose('Austria', 'Germany');
  screen.getByText('Berlin');

  await act(async () => fireEvent.changeText(screen.getByLabelText('First Name*'), 'Ann'));
  expect(await save()).toEqual({ firstName: 'Ann' });
});

test('another country takes the state along, and a typed number gets its code', async () => {
  open();
  await choose('Germany', 'Austria');
  await act(async () => fireEvent.changeText(number(), '01 5139000'));
  expect(await save()).toMatchObject({ country: 'AT', state: '', phone: '+4315139000' });
});

test('there is something to save only after a change, and only while nothing is wrong', async () => {
  open();
  expect(await save()).toBeUndefined();
  const name = screen.getByLabelText('First Name*');
  await act(async () => fireEvent.changeText(name, ''));
  expect(await save()).toBeUndefined();
  await act(async () => fireEvent.changeText(name, 'Anna'));
  expect(await save()).toBeUndefined();
});

test.each([
  ['empty', null],
  ['blank', ' '],
])('what the single sign-on has left %s is the user’s to fill in, also after another country', async (_, firstName) => {
  open({ ...profile, firstName }, { ssoCollectedFields: ['firstName', 'state', 'phone'] });
  expect(number()).toBeDisabled();
  await act(async () => fireEvent.changeText(screen.getByLabelText('First Name*'), 'Ann'));
  await choose('Germany', 'Austria');
  expect(number()).toBeEnabled();
  await act(async () => fireEvent.changeText(screen.getByTestId('details-form-state-input'), 'Tirol'));
  expect(await save()).toEqual({ firstName: 'Ann', country: 'AT', state: 'Tirol' });
});

test('a refusal that names a field which isn’t shown is told above the form', () => {
  const data = { errors: { company: ['Unknown company.'], iban: ['Unknown bank.'] } };
  const error = { message: 'Refused', code: 'ERR_BAD_REQUEST', response: { status: 422, data } };
  open({ ...profile }, { error });
  screen.getByText('Unknown company.');
});

test('a country that has just become required is saved also by who has nothing else to change', async () => {
  OperatorStorage.setOperatorCountry('DE');
  const known = { id: 1, firstName: 'Otto', fields: { firstName: 'required', country: 'required' } };
  open({}, { profileData: known });
  screen.getByText('Germany');
  expect(await save()).toEqual({ country: 'DE' });
});
