import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { useOnArrival } from './useOnArrival';

interface Screens {
  [name: string]: object | undefined;
  Linked: { code: string };
  Other: undefined;
}
const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();

const run = jest.fn();
let setIsFree: (isFree: boolean) => void;
const keep = (set: typeof setIsFree) => {
  setIsFree = set;
};

const LinkedScreen = () => {
  const [isFree, set] = useState(true);
  useEffect(() => keep(set), []);
  useOnArrival(run, isFree);
  return null;
};

test('a screen acts when it comes into view and for each link, the same one included; if need be later', () => {
  render(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Linked" component={LinkedScreen} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const followLink = () => tree.navigate('Linked', { code: 'A' });
  const runsAfter = (step: () => void) => {
    run.mockClear();
    act(step);
    return run.mock.calls.length;
  };
  expect(run).toHaveBeenCalledTimes(1);
  expect([runsAfter(followLink), runsAfter(followLink)]).toEqual([1, 1]);
  expect([runsAfter(() => tree.navigate('Other')), runsAfter(() => tree.goBack())]).toEqual([0, 1]);
  expect(runsAfter(() => setIsFree(false))).toBe(0);
  expect([runsAfter(followLink), runsAfter(() => setIsFree(true))]).toEqual([0, 1]);
});
