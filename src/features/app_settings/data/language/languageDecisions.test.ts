import type { GlobalSettings, LanguageTag } from '@/backend_client';

import { mapLocale, toEnabledLanguageOptions } from './languageOptions';
import { languageToAdopt } from './languageToAdopt';

test.each([
  ['sv', 'sv-SE'],
  ['zh', 'zh-TW'],
  ['ckb', 'ckb-IQ'],
  ['ar', 'ar'],
  ['pt-BR', 'pt-BR'],
  ['bg-x-demo', 'bg-x-demo'],
  ['tlh', 'tlh'],
])('the backend’s %s is %s', (locale, tag) => expect(mapLocale(locale as LanguageTag)).toBe(tag));

test('an operator’s languages come in the app’s order, without those that it doesn’t know', () => {
  const translations = { defaultLanguage: 'sv', enabledLanguages: ['fr', 'de', 'tlh', 'en'], customLocaleCode: 'kyv' };
  expect(toEnabledLanguageOptions({ translations, theme: 'DARK' } as unknown as GlobalSettings)).toEqual({
    translations: { defaultLanguage: 'sv-SE', enabledLanguages: ['en', 'de', 'fr'], customLocaleCode: 'kyv' },
    theme: 'DARK',
  });
});

const enabledLanguages: LanguageTag[] = ['en', 'de', 'ar'];

test.each<[string, Partial<Parameters<typeof languageToAdopt>[0]>, LanguageTag | undefined]>([
  ['another than here', { userLanguage: 'de', storedLanguage: 'en' }, 'de'],
  ['the same as here', { userLanguage: 'de', storedLanguage: 'de' }, undefined],
  ['here in the operator’s wording', { userLanguage: 'de', storedLanguage: 'de-x-kyv' }, 'de'],
  ['the operator’s default', { userLanguage: 'en', storedLanguage: 'de' }, undefined],
  ['not offered: its direction would restart the app for ever', { userLanguage: 'he' }, undefined],
  ['unknown', { userLanguage: undefined }, undefined],
  ['known before the operator’s', { userLanguage: 'de', defaultLanguage: undefined }, undefined],
])('language of the profile: %s', (_, languages, adopted) =>
  expect(languageToAdopt({ defaultLanguage: 'en', enabledLanguages, storedLanguage: null, ...languages })).toBe(
    adopted,
  ),
);
