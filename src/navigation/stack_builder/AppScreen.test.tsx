import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type ParamListBase } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';

import { renderInApp } from '../../../test/renderInApp';
import { AppNavigationContainer } from '../AppNavigationContainer';
import { AppScreen } from './AppScreen';
import { loadScreen } from './loadScreen';

jest.mock('./loadScreen', () => ({ loadedScreen: () => undefined, loadScreen: jest.fn() }));

const Tabs = createBottomTabNavigator<ParamListBase>();

test('a tab whose screen could not be read is there when the user comes back to it', async () => {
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
  const open = async (name: string) => {
    act(() => shownTree.dispatch(CommonActions.navigate(name)));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  await open('Help');
  screen.getByText('Something went wrong');
  await open('Map');
  await open('Help');
  screen.getByText('Questions');
});
