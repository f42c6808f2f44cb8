import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';

import type { Profile, ProfileFields } from '@/backend_client';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { renderInApp } from '../../../../../test/renderInApp';
import { setIsAuthenticated } from '../../data/state/authenticationSlice';
import { VerifyEmailContainer } from './VerifyEmailContainer';

jest.mock('../../data/verification/ProfileVerifyEndpoints', () => ({
  useSendVerifyEmailLinkMutation: () => [jest.fn(), { isSuccess: true }],
}));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();

test('a user who follows a link for their other account is told that the link has worked', () => {
  const { store } = renderInApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="VerifyEmail" component={VerifyEmailContainer} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const unverified = { id: 1, email_verified_at: null } as Profile;
  const fields = { fields: { email: 'verified' } } as unknown as ProfileFields;
  act(() => {
    store.dispatch(
      ProfileEndpoints.util.upsertQueryEntries([
        { endpointName: 'getProfile', arg: undefined, value: unverified },
        { endpointName: 'getProfileFields', arg: undefined, value: fields },
      ]),
    );
    store.dispatch(setIsAuthenticated(true));
  });
  expect(screen.getByText('E-mail Verified!')).toBeOnTheScreen();
});
