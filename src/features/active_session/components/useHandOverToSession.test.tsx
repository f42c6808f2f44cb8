import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import type { OngoingSessionGroup } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { renderInApp } from '../../../../test/renderInApp';
import { SessionEndpoints } from '../data/SessionEndpoints';
import { useHandOverToSession } from './useHandOverToSession';

jest.mock('@/app/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const HERE = { evseId: 7, locationId: 3 };

let begin = () => {};
const WaitingScreen = () => {
  const [isRunning, setRunning] = useState(false);
  useEffect(() => {
    begin = () => setRunning(true);
  }, []);
  useHandOverToSession(isRunning, HERE);
  return null;
};

// Of two cars' sessions the tab would show their list, or the other car's with its Stop.
test.each([
  ['in view', 1, ['Map', 'Summary'], ['Map'], [['ActiveSessionStack']]],
  ['beneath another', 1, ['Map', 'Summary', 'Methods'], ['Map', 'Methods'], []],
  ['as the second car', 2, ['Map', 'Summary'], ['Map'], [['ActiveSession', HERE]]],
])('the screen on which a driver waited goes once the car charges: %s', (_, count, opened, left, handedOver) => {
  jest.mocked(navigateTo).mockClear();
  const tree = createNavigationContainerRef<ParamListBase>();
  const value = Array.from({ length: count }, () => ({ sessions: [{}] }) as OngoingSessionGroup);
  renderInApp(
    <NavigationContainer ref={tree} initialState={{ routes: opened.map((name) => ({ name })) }}>
      <Stack.Navigator>
        <Stack.Screen name="Map">{() => null}</Stack.Screen>
        <Stack.Screen name="Summary" component={WaitingScreen} />
        <Stack.Screen name="Methods">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    SessionEndpoints.util.upsertQueryEntries([{ endpointName: 'getOngoingSessions', arg: undefined, value }]),
    setIsAuthenticated(true),
  );
  act(() => begin());
  expect(tree.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
  expect(jest.mocked(navigateTo).mock.calls).toEqual(handedOver);
});
