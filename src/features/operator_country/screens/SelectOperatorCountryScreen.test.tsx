import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { api } from '@/app/cache/api';
import { Storage } from '@/app/storage/Storage';
import type { LanguageTag } from '@/backend_client';
import { settingsReducer } from '@/features/app_settings/data/settingsSlice';
import { authenticationReducer } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { OperatorSetupEndpoints } from '../data/OperatorSetupEndpoints';
import { bootstrapReducer, setBootstrapState } from '../data/state/bootstrapSlice';
import { operatorSetupReducer } from '../data/state/operatorSetupSlice';
import SelectOperatorCountryScreen from './SelectOperatorCountryScreen';

jest.mock('@/app/backend/mobileSdk', () => ({ getMobileSDK: () => ({ setOperatorCountry: () => {} }) }));

const Stack = createNativeStackNavigator();
const countries = [
  { code: 'DE', name: 'Germany' },
  { code: 'All Other', name: 'Another country' },
];

const createStore = () =>
  configureStore({
    reducer: {
      authentication: authenticationReducer,
      settings: settingsReducer,
      bootstrap: bootstrapReducer,
      operatorSetup: operatorSetupReducer,
      api: api.reducer,
    },
    middleware: (defaults) => defaults().concat(api.middleware),
  });

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  Storage.clearAllKeys();
  store = createStore();
});
afterEach(() => void store.dispatch(api.util.resetApiState()));

/** The store tells of its changes once a frame. */
const nextFrame = () => act(() => new Promise((done) => setTimeout(done, 20)));

const open = async (enabledLanguages: LanguageTag[] = ['en', 'de']) => {
  const translations = { defaultLanguage: 'en', enabledLanguages, customLocaleCode: null } as const;
  await store.dispatch(
    OperatorSetupEndpoints.util.upsertQueryData('operatorSetup', undefined, {
      isEnabled: true,
      defaultCountry: 'DE',
      countries,
    }),
  );
  await store.dispatch(SettingsEndpoints.util.upsertQueryData('getSettings', undefined, { translations }));
  await store.dispatch(SettingsEndpoints.util.upsertQueryData('getLoginAndSignupSettings', undefined, {}));
  // The state after a start with a country that was reset since.
  store.dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: true }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="SelectOperatorCountry" component={SelectOperatorCountryScreen} />
          <Stack.Screen name="Login">{() => <Text>The way in</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await nextFrame();
};

const startUpAnswers = async (isBootstrapped: boolean) => {
  act(() => void store.dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped })));
  await nextFrame();
};

test('a press chooses, a failure can be tried again, and the way in follows', async () => {
  await open();
  expect(screen.queryByText('The way in')).toBeNull();

  fireEvent.press(screen.getByText('Another country'));
  expect(store.getState().operatorSetup.operatorCountry).toBe('All Other');

  await startUpAnswers(false);
  fireEvent.press(screen.getByText('Retry'));
  expect(store.getState().bootstrap.isBootstrapping).toBe(true);
  expect(screen.queryByText('Retry')).toBeNull();

  await startUpAnswers(true);
  screen.getByText('The way in');

  // The state once the country is reset.
  await startUpAnswers(false);
  expect(screen.queryByText('Retry', { includeHiddenElements: true })).toBeNull();
});

test.each<[LanguageTag[], boolean]>([
  [['en', 'de'], true],
  [['en'], false],
])('languages %j: a choice is offered: %s', async (enabledLanguages, isOffered) => {
  await open(enabledLanguages);
  expect(screen.queryByText('English') !== null).toBe(isOffered);
});
