import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';

import { renderInApp } from '../../../../test/renderInApp';
import { useHandOverToSession } from './useHandOverToSession';

jest.mock('@/app/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const Stack = createNativeStackNavigator();

let begin = () => {};
const WaitingScreen = () => {
  const [isRunning, setRunning] = useState(false);
  useEffect(() => {
    begin = () => setRunning(true);
  }, []);
  useHandOverToSession(isRunning, {});
  return null;
};

test.each([
  ['in view', ['Map', 'Summary'], ['Map'], 1],
  ['beneath another', ['Map', 'Summary', 'Methods'], ['Map', 'Methods'], 0],
])('the screen on which a driver waited goes once the car charges: %s', (_, opened, left, handedOver) => {
  jest.mocked(navigateTo).mockClear();
  const tree = createNavigationContainerRef<ParamListBase>();
  renderInApp(
    <NavigationContainer ref={tree} initialState={{ routes: opened.map((name) => ({ name })) }}>
      <Stack.Navigator>
        <Stack.Screen name="Map">{() => null}</Stack.Screen>
        <Stack.Screen name="Summary" component={WaitingScreen} />
        <Stack.Screen name="Methods">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => begin());
  expect(tree.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
  expect(navigateTo).toHaveBeenCalledTimes(handedOver);
});
