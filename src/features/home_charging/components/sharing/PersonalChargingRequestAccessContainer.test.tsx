/*
 * Tries the screen that asks for access inside a real stack navigator, with the SDK replaced and
 * the cache filled by hand. Each test calls open, which renders the Map screen, supplies profile
 * and settings and then follows the link. Calling followLink once more stands for a second tap on
 * the same link.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';

import type { GlobalSettings, Profile } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { renderInApp } from '../../../../../test/renderInApp';
import { PersonalChargingRequestAccessContainer } from './PersonalChargingRequestAccessContainer';

/**
 * Answers undefined, which counts as a success, until a test gives it a rejection.
 */
const mockRequest = jest.fn();
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    until: () => ({ personal: () => ({ createPersonalChargePointShareRequestShare: mockRequest }) }),
  }),
}));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

interface Screens {
  [name: string]: object | undefined;
  Map: undefined;
  PersonalChargingRequestAccess: { code: string };
}
const Stack = createNativeStackNavigator<Screens>();
/**
 * Lets a test navigate from outside the rendered tree, as a link does.
 */
const tree = createNavigationContainerRef<Screens>();

/**
 * From the map this opens the screen. If the screen is already in front, navigate stays on it
 * instead of opening a second one, so another request has to come from the component that is
 * already mounted.
 */
const followLink = () => act(async () => tree.navigate('PersonalChargingRequestAccess', { code: '7' }));

const open = async (isEnabled: boolean) => {
  const { store } = renderInApp(
    <NavigationContainer ref={tree}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Map">{() => null}</Stack.Screen>
        <Stack.Screen name="PersonalChargingRequestAccess">
          {() => <PersonalChargingRequestAccessContainer code="7" timestamp={1} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The endpoint and its undefined argument must be those the hooks ask for, or the entry would
  // land under another cache key and not be found.
  const profile = { endpointName: 'getProfile', arg: undefined, value: { id: 1 } as Profile } as const;
  const value = { features: { personalCharging: { isEnabled } } } as GlobalSettings;
  const settings = { endpointName: 'getSettings', arg: undefined, value } as const;
  // Puts both values into the cache as if they had been fetched. This comes before the link is
  // followed, since the request needs the user's id and the setting.
  await act(async () => {
    store.dispatch(ProfileEndpoints.util.upsertQueryEntries([profile]));
    store.dispatch(SettingsEndpoints.util.upsertQueryEntries([settings]));
  });
  await followLink();
};

test('where the operator has no charging at home, an owner’s link leads to a way back, not to an endless wait', async () => {
  await open(false);
  expect(screen.getByRole('button', { name: 'Go back' })).toBeOnTheScreen();
  expect(mockRequest).not.toHaveBeenCalled();
});

test('following an owner’s link again after a failure tries once more', async () => {
  mockRequest.mockRejectedValue({ message: '', response: { status: 422 } });
  await open(true);
  // One call shows that the failed request isn't repeated by itself, so the second one below is
  // due to the link alone.
  expect(mockRequest).toHaveBeenCalledTimes(1);
  await followLink();
  expect(mockRequest).toHaveBeenCalledTimes(2);
});
