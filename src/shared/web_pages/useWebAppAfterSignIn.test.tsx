import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';

import { shownTree } from '@/app/routes/navigateTo';
import { setUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { renderInApp } from '../../../test/renderInApp';
import { useWebAppAfterSignIn } from './useWebAppAfterSignIn';

const mockRead = jest.fn();
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    until: () => ({
      embeddedWebApps: () => ({
        getEmbeddedUrls: async () => [{ id: 9, trigger: 'login', url: 'https://apps.charge.demo' }],
        getEmbeddedUrlTrigger: mockRead,
      }),
      profile: () => ({ getProfile: async () => ({}) }),
    }),
  }),
}));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const Main = () => {
  useWebAppAfterSignIn();
  return (
    <Stack.Navigator>
      <Stack.Screen name="PublicCharging">{() => null}</Stack.Screen>
      <Stack.Screen name="EmbeddedWebApp">{() => null}</Stack.Screen>
    </Stack.Navigator>
  );
};

test('the app after a sign-in comes in the language that was adopted while it was read', async () => {
  let answer: (html: string) => void = () => undefined;
  mockRead.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValue('<p>Hallo</p>');
  const { store } = renderInApp(
    <NavigationContainer ref={shownTree}>
      <Main />
    </NavigationContainer>,
    setIsAuthenticated(true),
  );
  await waitFor(() => expect(mockRead).toHaveBeenCalledTimes(1));
  act(() => void store.dispatch(setUserLanguage('de')));
  await act(async () => answer('<p>Hello</p>'));
  await waitFor(() =>
    expect(shownTree.getCurrentRoute()).toMatchObject({ name: 'EmbeddedWebApp', params: { source: '<p>Hallo</p>' } }),
  );
  expect(mockRead).toHaveBeenCalledTimes(2);
});
