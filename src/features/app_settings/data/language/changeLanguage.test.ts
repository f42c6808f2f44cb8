import { api } from '@/app/cache/api';
import { currentTranslation, loadTexts, showTexts } from '@/app/localisation/texts';
import { userStay } from '@/app/state/userStay';
import { Storage } from '@/app/storage/Storage';
import type { GlobalSettings } from '@/backend_client';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';
import { restartApp } from '@/platform/restart/restartApp';

import { openApp } from '../../../../../test/openApp';
import { UserStorage } from '../UserStorage';
import { AppSettingsService } from './AppSettingsService';

jest.mock('@/platform/restart/restartApp', () => ({ restartApp: jest.fn() }));

let app: Awaited<ReturnType<typeof openApp>>;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  jest.mocked(restartApp).mockClear();
  app.store.dispatch(api.util.resetApiState());
  app.store.dispatch(setOperatorCountry(undefined));
  Storage.clearAllKeys();
  showTexts('en');
  jest.replaceProperty(Storage, 'outlastsRun', true);
  await app.control.reset();
  app.sdk.setToken(await app.sdk.acquireToken('anna@charge.demo', 'Charge-2026'));
});

type Translations = GlobalSettings['translations'];

const operator = (translations: Partial<Translations>): Translations => ({
  defaultLanguage: 'en',
  enabledLanguages: ['en', 'de', 'fr', 'ar'],
  customLocaleCode: null,
  ...translations,
});

const loadSettings = async (translations: Partial<Translations>, country?: string) => {
  const body = { translations: operator(translations) };
  await app.control.intervene({ verb: 'GET', path: '/app/settings/global', status: 200, body });
  const { isSuccess } = await app.store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate(country));
  expect(isSuccess).toBe(true);
};

const choose = (language: Translations['defaultLanguage'], shouldUpdateServerLanguage = true) =>
  app.store.dispatch(ProfileEndpoints.endpoints.updateLanguage.initiate({ language, shouldUpdateServerLanguage }));

/** Where the language stands: on screen, on the device and in the store; they must agree. */
const spokenLanguage = () => {
  const places = [
    currentTranslation().language,
    UserStorage.getUserLanguage(),
    app.store.getState().settings.userLanguage,
  ];
  return [...new Set(places)].join(' ≠ ');
};

const profileUpdates = async () =>
  (await app.control.requests('PATCH', '/app/profile')).map(({ headers, body }) => [headers['accept-language'], body]);

test.each<[string | null, Partial<Translations>, string, boolean]>([
  [null, { defaultLanguage: 'de' }, 'de', false],
  [null, { defaultLanguage: 'de', customLocaleCode: 'kyv' }, 'de-x-kyv', false],
  [null, { defaultLanguage: 'ar' }, 'ar', true],
  ['it', {}, 'en', false],
  ['de-x-kyv', {}, 'de-x-kyv', false],
])('stored %j, the operator says %j: the app speaks %s', async (stored, translations, spoken, isRestarted) => {
  if (stored) {
    UserStorage.setUserLanguage(stored);
    await loadTexts(stored);
    showTexts(stored);
  }
  await loadSettings(translations);
  expect([currentTranslation().language, UserStorage.getUserLanguage()]).toEqual([spoken, spoken]);
  expect(restartApp).toHaveBeenCalledTimes(isRestarted ? 1 : 0);
  expect(await profileUpdates()).toEqual([]);
});

test.each([
  ['keeps nothing', () => jest.replaceProperty(Storage, 'outlastsRun', false)],
  [
    'is full',
    () =>
      jest.spyOn(keyValueStore, 'write').mockImplementationOnce(() => {
        throw new Error('QuotaExceededError');
      }),
  ],
])('a device that %s isn’t restarted for a language: it would be for ever', async (_, breakStorage) => {
  breakStorage();
  await loadSettings({ defaultLanguage: 'ar' });
  expect(currentTranslation().language).toBe('ar');
  expect(restartApp).not.toHaveBeenCalled();
});

test('a choice is spoken in the operator’s wording and told to the backend without it', async () => {
  await loadSettings({ customLocaleCode: 'kyv' });
  await choose('de');
  expect(spokenLanguage()).toBe('de-x-kyv');
  expect(await profileUpdates()).toEqual([['de', { locale: 'de' }]]);
  expect(restartApp).not.toHaveBeenCalled();
});

test('the profile knows the choice, and whether the backend has it', async () => {
  const { getProfile } = ProfileEndpoints.endpoints;
  await app.store.dispatch(getProfile.initiate());
  const known = () => getProfile.select()(app.store.getState()).data?.locale;
  await loadSettings({});
  await choose('de');
  expect(known()).toBe('de');
  await app.control.intervene({ verb: 'PATCH', path: '/app/profile', status: 500 });
  await choose('fr');
  expect(known()).toBe('de');

  const telling = await app.control.hold({ verb: 'PATCH', path: '/app/profile' });
  const former = choose('fr');
  await telling.reached();
  const latter = choose('en');
  // Gives the second change time to overtake the first, if it could.
  await app.sdk.profile().getProfile({});
  await telling.letGo();
  await Promise.all([former, latter]);
  expect([known(), (await app.sdk.profile().getProfile({})).locale]).toEqual(['en', 'en']);
});

test('the wording is that of the chosen country, not of one that was looked at before', async () => {
  await loadSettings({ customLocaleCode: 'pelumo' }, 'DE');
  await loadSettings({ customLocaleCode: null }, 'AT');
  app.store.dispatch(setOperatorCountry('AT'));
  await choose('de', false);
  expect(spokenLanguage()).toBe('de');
});

test('the last choice wins, however long the texts of an earlier one take', async () => {
  await loadSettings({});
  await Promise.all([choose('fr', false), choose('en', false)]);
  expect(spokenLanguage()).toBe('en');
});

test('when the backend refuses, the app speaks the language all the same and doesn’t restart', async () => {
  await loadSettings({});
  await app.control.intervene({ verb: 'PATCH', path: '/app/profile', status: 500 });
  const { error } = await choose('ar');
  expect(error).toMatchObject({ response: { status: 500 } });
  expect(spokenLanguage()).toBe('ar');
  expect(restartApp).not.toHaveBeenCalled();
});

test('a language whose texts come after its user has left is not written into the next one’s profile', async () => {
  const { dispatch } = app.store;
  const choice = { language: 'fr', shouldUpdateServerLanguage: true, customLocaleCode: null, dispatch } as const;
  const change = AppSettingsService.changeUserLanguage(choice);
  userStay.end();
  await change;
  expect(spokenLanguage()).toBe('fr');
  expect(await profileUpdates()).toEqual([]);
});

test('before the operator’s settings are known, nothing changes', async () => {
  expect((await choose('de')).error).toBeDefined();
  expect([currentTranslation().language, UserStorage.getUserLanguage()]).toEqual(['en', null]);
});
