import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';

import type { Profile } from '@/backend_client';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { renderInApp } from '../../../../../test/renderInApp';
import { PersonalChargingRequestAccessContainer } from './PersonalChargingRequestAccessContainer';

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();

test('where the operator has no charging at home, an owner’s link leads to a way back, not to an endless wait', () => {
  const { store } = renderInApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="PersonalChargingRequestAccess">
          {() => <PersonalChargingRequestAccessContainer code="7" timestamp={1} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const profile = { endpointName: 'getProfile', arg: undefined, value: { id: 1 } as Profile } as const;
  act(() => void store.dispatch(ProfileEndpoints.util.upsertQueryEntries([profile])));
  expect(screen.getByRole('button', { name: 'Go back' })).toBeOnTheScreen();
});
