import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import registrations from '@/translations/registrations.json';

import { hasText, isRightToLeft, loadTexts, showTexts, t } from './texts';
import type { TextKey } from './TextKey';

type Bundle = { [key: string]: string | Bundle };

const textsOf = (bundle: Bundle, path: string): [string, string][] =>
  Object.entries(bundle).flatMap(([key, text]) =>
    typeof text === 'string' ? [[path + key, text] satisfies [string, string]] : textsOf(text, `${path}${key}.`),
  );

const files: Record<string, Record<string, string>> = registrations;

/** A tag's own texts by key, straight from the files that it registers. */
const textsIn = (tag: string): Map<string, string> =>
  new Map(
    Object.entries(files[tag] ?? {}).flatMap(([namespace, file]) => {
      const source = readFileSync(join(__dirname, `../../translations/${file}.json`), 'utf8');
      return textsOf(JSON.parse(source) as Bundle, `${namespace}:`);
    }),
  );

const english = textsIn('en');
const keys = [...english.keys()].filter(hasText);

const show = async (tag: string) => {
  await loadTexts(tag);
  showTexts(tag);
};

test.each(Object.keys(files))('%s shows its own texts, then those of its base, then English', async (tag) => {
  await show(tag);
  const order = [textsIn(tag), textsIn(tag.replace(/-.*/, '')), textsIn(tag.replace(/-x-.*/, '')), english];
  const holder = (key: TextKey) => order.findIndex((texts) => texts.has(key));
  // One text for each namespace and place where it is found.
  const samples = [...new Map(keys.map((key) => [`${key.replace(/:.*/, '')} ${holder(key)}`, key])).values()];
  expect(samples.map((key) => t(key))).toEqual(samples.map((key) => order[holder(key)]?.get(key)?.replace(/\n+$/, '')));
});

test.each([
  ['an operator without wording of its own', 'el-x-kyv', 'Ακύρωση'],
  ['a language that the app doesn’t know', 'tlh', 'Cancel'],
  ['a name that every object has', 'constructor', 'Cancel'],
])('%s', async (_, tag, text) => {
  await show(tag);
  expect(t('message:cancel')).toBe(text);
});

test.each([
  [{ format: '+49 30 123' }, 'Required phone number format is +49 30 123'],
  [{ format: '<b> & {format} $t(message:ok)' }, 'Required phone number format is <b> & {format} $t(message:ok)'],
  [{ format: '+49\n' }, 'Required phone number format is +49'],
  [JSON.parse('{ "format": null }') as { format: string }, 'Required phone number format is '],
  [{}, 'Required phone number format is {format}'],
  [undefined, 'Required phone number format is {format}'],
])('placeholders filled with %j', async (values, text) => {
  await show('en');
  expect(t('message:validation_error.phone', values)).toBe(text);
});

test('line breaks at a text’s end aren’t shown, blanks are', async () => {
  await show('lt-x-tornika');
  expect(t('login:button-login-link')).toBe('Prisijungti su prisijungimo nuoroda.');
  expect(t('top-up-package:top-up-purchase-success_message', { price: '5 €' })).toBe('Papildėte 5 €');
  await show('mk');
  expect(t('ble-installer:enter-pin.title')).toBe('Внесете PIN ');
});

test('only keys that name a text count as such', () => {
  expect(hasText('message:validation_error:phone')).toBe(true);
  expect(hasText('message:validation_error')).toBe(false);
  expect(hasText('message:validation_error.fax')).toBe(false);
  expect(t('message:validation_error.fax' as TextKey)).toBe('validation_error.fax');
});

test('reading direction', () => {
  const rightToLeft = Object.keys(files).filter(isRightToLeft);
  expect(rightToLeft).toEqual(['ar', 'ar-EG', 'ar-IQ', 'ary-x-hqz', 'ckb-IQ', 'he', 'he-x-sulvar']);
});
