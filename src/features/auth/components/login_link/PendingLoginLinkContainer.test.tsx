import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';

import { shownTree } from '@/app/routes/navigateTo';

import { renderInApp } from '../../../../../test/renderInApp';
import { PendingLoginLinkContainer } from './PendingLoginLinkContainer';

const mockAcquire = jest.fn();
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    acquireLoginLinkToken: mockAcquire,
    settings: () => ({ getSettingLoginAndSignup: () => new Promise(() => undefined) }),
    until: () => ({}),
  }),
}));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator<{ PendingLoginLink: { loginCode: string } }>();

test('a link that comes while another signs in is tried once that has failed', async () => {
  let refuse: (error: Error) => void = () => undefined;
  mockAcquire.mockReturnValue(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  renderInApp(
    <NavigationContainer ref={shownTree}>
      <Stack.Navigator>
        <Stack.Screen name="PendingLoginLink" initialParams={{ loginCode: 'old' }}>
          {({ route: { params } }) => <PendingLoginLinkContainer loginLinkCode={params.loginCode} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(mockAcquire).toHaveBeenCalledWith('old'));
  act(() => shownTree.navigate('PendingLoginLink', { loginCode: 'new' }));
  await act(async () => refuse(new Error('This link has expired.')));
  await waitFor(() => expect(mockAcquire).toHaveBeenLastCalledWith('new'));
});
