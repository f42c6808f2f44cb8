import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';
import { onReachabilityChange } from '@/platform/reachability/onReachabilityChange';

import { renderInApp } from '../../../test/renderInApp';
import { AppNavigationContainer } from '../AppNavigationContainer';
import { AppScreen } from './AppScreen';
import { loadScreen } from './loadScreen';

jest.mock('./loadScreen', () => ({ loadedScreen: () => undefined, loadScreen: jest.fn() }));

const Tabs = createBottomTabNavigator<ParamListBase>();

const open = async (name: string) => {
  act(() => shownTree.dispatch(CommonActions.navigate(name)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const comeBack = async () => {
  await open('Map');
  await open('Help');
};
const regainNetwork = async () => {
  const tell = jest.mocked(onReachabilityChange).mock.lastCall?.[0];
  act(() => [true, false, true].forEach((isReachable) => tell?.(isReachable)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const retry = async () => {
  fireEvent.press(screen.getByText('Retry'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

test.each([
  ['comes back to it', comeBack],
  ['has the network again', regainNetwork],
  ['presses a button', retry],
])('a tab whose screen could not be read is there when the user %s', async (_, tryAgain) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest
    .mocked(loadScreen)
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(() => <Text>Questions</Text>);
  renderInApp(
    <AppNavigationContainer ref={shownTree}>
      <Tabs.Navigator>
        <Tabs.Screen name="Help" component={AppScreen} />
        <Tabs.Screen name="Map">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </AppNavigationContainer>,
  );
  await open('Help');
  screen.getByText('Something went wrong. Please try again');
  await tryAgain();
  screen.getByText('Questions');
});
