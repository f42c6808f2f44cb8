import { boolean, object, string, ValidationError } from 'yup';

import { loadTexts, showTexts } from './texts';
import { extendYup } from './extendYup';

beforeAll(extendYup);
beforeEach(() => showTexts('en'));

const messageOf = async (check: Promise<unknown>): Promise<string | null> => {
  try {
    await check;
    return null;
  } catch (error) {
    if (error instanceof ValidationError) return error.message;
    throw error;
  }
};

test('messages follow the language of the moment', async () => {
  const form = object({ name: string().required() });
  expect(await messageOf(form.validate({}))).toBe('The field is required');
  await loadTexts('de');
  showTexts('de');
  expect(await messageOf(form.validate({}))).toBe('Dieses Feld ist erforderlich');
  showTexts('en');
  expect(await messageOf(boolean().isTrue().validate(false))).toBe('The field is required');
  expect(await messageOf(string().email().validate('anna'))).toBe('Please enter a valid e-mail address');
});

test.each([
  ['', null],
  ['+49 30 901820', null],
  ['+49 30', 'Required phone number format is +49 1512 3456789'],
  ['030 901820', 'Required phone number format is ...?'],
  ['Anna', 'Required phone number format is ...?'],
])('phone number %j: %s', async (number, message) => {
  expect(await messageOf(string().phone().validate(number))).toBe(message);
});
