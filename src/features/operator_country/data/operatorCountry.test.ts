import { api } from '@/app/cache/api';
import { FRESH } from '@/app/cache/FRESH';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { OperatorSetup } from '@/backend_client';
import { selectDefaultLanguage } from '@/features/app_settings/data/settingsSlice';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { eventually } from '../../../../test/eventually';
import { openApp } from '../../../../test/openApp';
import { adjustOperatorCountry } from './adjustOperatorCountry';
import { ContentEndpoints } from './ContentEndpoints';
import { chooseOperatorCountry } from './operatorCountryActions';
import { operatorStatus } from './operatorStatus';
import { selectBootstrapState } from './state/bootstrapSlice';
import { selectOperatorCountry, setHasSkippedSetup, setOperatorCountry } from './state/operatorSetupSlice';
import { OperatorStorage } from './state/OperatorStorage';
import { readTranslatedAgain } from './useRefetchTranslatableResources';

const setup = (isEnabled: boolean, ...codes: string[]): OperatorSetup => ({
  isEnabled,
  defaultCountry: 'DE',
  countries: codes.map((code) => ({ code, name: code })),
});

test.each<[string, Parameters<typeof operatorStatus>[0], [should: boolean, notSelected: boolean]]>([
  ['before the operator has answered', { isSignedIn: false, isGuest: false }, [false, false]],
  ['signed out without a country', { setup: setup(true, 'DE'), isSignedIn: false, isGuest: false }, [true, true]],
  ['a guest without a country', { setup: setup(true, 'DE'), isSignedIn: false, isGuest: true }, [true, false]],
  ['signed in without a country', { setup: setup(true, 'DE'), isSignedIn: true, isGuest: false }, [false, false]],
  [
    'a country is chosen',
    { setup: setup(true, 'DE'), operatorCountry: 'DE', isSignedIn: false, isGuest: false },
    [false, false],
  ],
  ['there is none to choose', { setup: setup(true), isSignedIn: false, isGuest: false }, [false, false]],
  ['none is needed', { setup: setup(false), isSignedIn: false, isGuest: false }, [false, false]],
])('%s', (_, situation, [shouldSetupOperator, isOperatorCountryNotSelected]) =>
  expect(operatorStatus(situation)).toMatchObject({ shouldSetupOperator, isOperatorCountryNotSelected }),
);

describe('with a backend', () => {
  let app: Awaited<ReturnType<typeof openApp>>;
  beforeAll(async () => {
    app = await openApp();
  });
  afterAll(() => app.close());
  beforeEach(async () => {
    app.store.dispatch(api.util.resetApiState());
    Storage.clearAllKeys();
    await app.control.reset();
  });

  interface Case {
    answer: OperatorSetup;
    country?: string;
    /** How many countries the last answer had. */
    length?: number;
    hasSkipped?: boolean;
    isSignedIn?: boolean;
    expected: string | undefined;
  }

  test.each<[string, Case]>([
    ['no choice: the default is taken', { answer: setup(false, 'DE'), expected: 'DE' }],
    ['the choice stays', { answer: setup(true, 'DE', 'AT'), country: 'AT', length: 2, expected: 'AT' }],
    ['after a sign-out the length is unknown', { answer: setup(true, 'DE', 'AT'), country: 'AT', expected: 'AT' }],
    ['another length asks anew', { answer: setup(true, 'DE', 'AT'), country: 'AT', length: 1, expected: undefined }],
    [
      'a default taken without asking goes once there is a choice',
      { answer: setup(true, 'DE', 'AT'), country: 'DE', hasSkipped: true, expected: undefined },
    ],
    [
      '… but not under a signed-in user',
      { answer: setup(true, 'DE', 'AT'), country: 'DE', hasSkipped: true, isSignedIn: true, expected: 'DE' },
    ],
    ['a country that is not offered', { answer: setup(true, 'DE', 'AT'), country: 'XX', expected: undefined }],
  ])('%s', (_, { answer, country, length, hasSkipped = false, isSignedIn = false, expected }) => {
    if (country) OperatorStorage.setOperatorCountry(country);
    if (length) OperatorStorage.setOperatorCountriesListLength(length);
    app.store.dispatch(setOperatorCountry(country));
    app.store.dispatch(setHasSkippedSetup(hasSkipped));
    app.store.dispatch(setIsAuthenticated(isSignedIn));

    app.store.dispatch(adjustOperatorCountry(answer));
    expect([selectOperatorCountry(app.store.getState()), OperatorStorage.getOperatorCountry()]).toEqual([
      expected,
      expected,
    ]);
    expect(OperatorStorage.getOperatorCountriesListLength()).toBe(answer.countries.length);
  });

  test('a choice of country reads again what depends on it', async () => {
    const { getLocalization, getLoginAndSignupSettings, getMapSearchSettings, getPriceFieldsFormatter } =
      SettingsEndpoints.endpoints;
    await app.store.dispatch(ContentEndpoints.endpoints.getContent.initiate());
    await app.store.dispatch(getLoginAndSignupSettings.initiate());
    await app.store.dispatch(getLocalization.initiate());
    await app.store.dispatch(getMapSearchSettings.initiate());
    await app.store.dispatch(getPriceFieldsFormatter.initiate());
    await app.control.forgetRequests();

    app.store.dispatch(chooseOperatorCountry('DE'));
    expect(selectBootstrapState(app.store.getState())).toEqual({ isBootstrapping: true, isBootstrapped: false });
    expect(Storage.getKey(StorageKeyEnum.HAS_SKIPPED_OPERATOR_SETUP)).toBe(0);

    await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
    const asked = (await app.control.requests()).map(({ path, headers }) => [path, headers['x-operator-country']]);
    expect(Object.fromEntries(asked)).toEqual({
      '/app/content': 'DE',
      '/app/settings/localization': 'DE',
      '/app/settings/login-and-signup': 'DE',
      '/app/settings/map-search': 'DE',
      '/app/price-fields-formatter': 'DE',
    });
    expect(asked).toHaveLength(5);
  });

  test('the former country’s content is replaced, also when it comes late', async () => {
    const { getContent } = ContentEndpoints.endpoints;
    const body = { helpCenter: { phone: 'former' } };
    const slow = await app.control.hold({ verb: 'GET', path: '/app/content', status: 200, body });
    const late = app.store.dispatch(getContent.initiate());
    await slow.reached();
    app.store.dispatch(chooseOperatorCountry('DE'));
    await slow.letGo();
    await late;
    await eventually(() =>
      expect(getContent.select()(app.store.getState()).data?.helpCenter).not.toEqual(body.helpCenter),
    );
  });

  test('settings of a country that is no longer chosen don’t change the app’s language', async () => {
    const read = (country: string) =>
      app.store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate(country, FRESH));
    const translations = { defaultLanguage: 'fi', enabledLanguages: ['fi'], customLocaleCode: null };
    app.store.dispatch(setOperatorCountry('AT'));
    const slow = await app.control.hold({
      verb: 'GET',
      path: '/app/settings/global',
      status: 200,
      body: { translations },
    });
    const late = read('AT');
    await slow.reached();
    app.store.dispatch(setOperatorCountry('DE'));
    await read('DE');
    const chosen = selectDefaultLanguage(app.store.getState());
    await slow.letGo();
    expect((await late).data?.translations.defaultLanguage).toBe('fi');
    expect([chosen, selectDefaultLanguage(app.store.getState())]).toEqual(['en', 'en']);
  });

  test('settings that bring the operator’s language are read once more in it', async () => {
    const translations = { defaultLanguage: 'de', enabledLanguages: ['en', 'de'], customLocaleCode: null };
    await app.control.intervene({ verb: 'GET', path: '/app/settings/global', status: 200, body: { translations } });
    app.sdk.setLanguage('en');
    const loading = app.store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate(undefined));
    await app.store.dispatch(readTranslatedAgain());
    await loading;
    await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
    const asked = await app.control.requests('GET', '/app/settings/global');
    expect(asked.map(({ headers }) => headers['accept-language'])).toEqual(['en', 'de']);
  });
});
