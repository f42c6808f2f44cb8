import { buildConfiguration } from '@brand/buildConfiguration';
import { createElement, useEffect } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { getMobileSDK, initializeMobileSDK } from '@/app/backend/mobileSdk';
import { api } from '@/app/cache/api';
import type { CountryCode } from '@/backend_client';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type AppStore, createAppStore } from '@/app/store/createAppStore';
import { AppSettingsService, selectUserLanguage, selectUserTheme } from '@/features/account/data';
import { selectBootstrapState } from '@/features/operator_country/data';
import {
  chooseOperatorCountry,
  reselectOperatorCountry,
} from '@/features/operator_country/data/operatorCountryActions';
import { readTranslatedAgain } from '@/features/operator_country/data/useRefetchTranslatableResources';

import { createControlClient, type ControlClient } from '../../../local_backend/controlClient';
import { createLocalBackend, type LocalBackend } from '../../../local_backend/createLocalBackend';
import { DEMO_PASSWORD } from '../../../local_backend/seeds/drivers';
import { startUp } from './startUp';
import { type Bootstrap, useBootstrapApp } from './useBootstrapApp';

(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

let backend: LocalBackend;
let control: ControlClient;
let store: AppStore;
let renderer: ReactTestRenderer;
let bootstrap: Bootstrap;

const Probe = () => {
  const current = useBootstrapApp();
  useEffect(() => void (bootstrap = current));
  return null;
};

beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true });
  control = createControlClient(backend.url);
  buildConfiguration.backendConfiguration.schema = 'http';
  buildConfiguration.backendConfiguration.host.private = new URL(backend.url).host;
});
afterAll(() => backend.close());

beforeEach(async () => {
  await control.reset();
  Storage.clearAllKeys();
  const sdk = await initializeMobileSDK();
  await sdk.acquireToken('anna@charge.demo', DEMO_PASSWORD);
  store = createAppStore();
});
afterEach(async () => {
  await act(async () => renderer.unmount());
  store.dispatch(api.util.resetApiState());
  getMobileSDK().removeToken();
});

const open = async () => {
  await startUp(store.dispatch);
  // The renderer says that it is on its way out.
  const warning = jest.spyOn(console, 'error').mockImplementation();
  await act(async () => {
    // oxlint-disable-next-line react/no-children-prop -- the provider's type wants them there
    renderer = create(createElement(Provider, { store, children: createElement(Probe) }));
  });
  warning.mockRestore();
};

const until = async (isSo: () => boolean) => {
  while (!isSo()) await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
};

test('the app opens once the profile’s language is there; without it, another try helps', async () => {
  await getMobileSDK()
    .profile()
    .updateProfile({ payload: { locale: 'de' } });
  jest.spyOn(AppSettingsService, 'changeUserLanguage').mockRejectedValueOnce(new Error('no texts'));
  await open();
  await until(() => !bootstrap.isBootstrapping && bootstrap.errorCode !== undefined);
  expect(bootstrap).toMatchObject({ isBootstrapped: false, errorCode: 113 });
  await act(async () => bootstrap.revalidate());
  await until(() => bootstrap.isBootstrapped);
  expect(selectUserLanguage(store.getState())).toBe('de');
});

test('the operator’s theme replaces the user’s', async () => {
  Storage.set(StorageKeyEnum.USER_THEME, 'LIGHT');
  const settings = await getMobileSDK().settings().getSettingGlobal({});
  const body = { ...settings, theme: 'DARK' };
  await control.intervene({ verb: 'GET', path: '/app/settings/global', status: 200, body });
  await open();
  await until(() => bootstrap.isBootstrapped);
  expect(selectUserTheme(store.getState())).toBe('DARK');
  expect(Storage.getKey(StorageKeyEnum.USER_THEME)).toBe('DARK');
});

test('the country selection hears when its country’s data is there, or has failed', async () => {
  await open();
  await until(() => bootstrap.isBootstrapped);
  const choose = (country: CountryCode) => act(async () => store.dispatch(chooseOperatorCountry(country)));
  const isChoosing = () => selectBootstrapState(store.getState()).isBootstrapping;

  await control.intervene({ verb: 'GET', path: '/app/settings/payments', status: 500 });
  await choose('DE');
  expect(isChoosing()).toBe(true);
  await until(() => !isChoosing());
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(false);
  expect(bootstrap).toMatchObject({ isBootstrapped: true, errorCode: 108 });

  await choose('DE');
  await until(() => !isChoosing());
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(true);

  // Back on the selection, another language is read for, which is no choice of a country.
  await act(async () => void store.dispatch(reselectOperatorCountry()));
  await act(async () => store.dispatch(readTranslatedAgain()));
  await until(() => !bootstrap.isBootstrapping);
  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(selectBootstrapState(store.getState()).isBootstrapped).toBe(false);
});
