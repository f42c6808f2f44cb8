import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useLeave } from '@/app/routes/useLeave';

import { useVisit } from './useVisit';

type Screens = Record<'Start' | 'Terms' | 'Help', undefined>;

const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();

let press: ReturnType<typeof useVisit>['act'];
let agree: () => void;
const keep = (next: { press?: typeof press; agree?: typeof agree }) => {
  press = next.press ?? press;
  agree = next.agree ?? agree;
};
const Start = () => {
  const visit = useVisit();
  useEffect(() => keep({ press: visit.act }));
  return null;
};
const Terms = () => {
  const leave = useLeave();
  useEffect(() => keep({ agree: leave }));
  return null;
};
const Help = () => null;

test.each([
  ['starts the car', false, 1],
  ['while elsewhere starts nothing, also after the return', true, 0],
])('agreeing to the terms %s', async (_, isElsewhere, starts) => {
  render(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Start} />
        <Stack.Screen name="Terms" component={Terms} />
        <Stack.Screen name="Help" component={Help} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const start = jest.fn();
  const pressStart = (needsTerms: boolean) =>
    press(async (visit) => {
      if (!needsTerms || (await visit.ask(() => tree.navigate('Terms')))) start();
    });
  await act(async () => void pressStart(true));
  if (isElsewhere) await act(async () => tree.navigate('Help'));
  await act(async () => agree());
  if (isElsewhere) await act(async () => tree.goBack());
  expect(tree.getCurrentRoute()?.name).toBe('Start');
  expect(start).toHaveBeenCalledTimes(starts);

  await act(() => pressStart(false));
  expect(start).toHaveBeenCalledTimes(starts + 1);
});
