import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { shownTree } from '@/app/routes/navigateTo';
import { onReachabilityChange } from '@/platform/reachability/onReachabilityChange';

import { renderInApp } from '../../../../../test/renderInApp';
import { SsoAuth0Container } from './SsoAuth0Container';

const mockLogin = jest.fn();
jest.mock('../../data/login/useLogin', () => ({ useLogin: () => ({ login: mockLogin, error: { message: '' } }) }));
jest.mock('@/platform/reachability/onReachabilityChange', () => ({ onReachabilityChange: jest.fn(() => () => {}) }));

const Stack = createNativeStackNavigator();

test('once the network is back, the sign-in page opens again, but not over another screen', () => {
  renderInApp(
    <NavigationContainer ref={shownTree}>
      <Stack.Navigator>
        <Stack.Screen name="SsoAuth0Login" component={SsoAuth0Container} />
        <Stack.Screen name="PendingLoginLink">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const loseNetwork = () =>
    [false, true].forEach((isReachable) => jest.mocked(onReachabilityChange).mock.lastCall?.[0](isReachable));
  act(loseNetwork);
  expect(mockLogin).toHaveBeenCalledTimes(2);
  act(() => shownTree.navigate('PendingLoginLink'));
  act(loseNetwork);
  expect(mockLogin).toHaveBeenCalledTimes(2);
});
