import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useLeave } from '@/app/routes/useLeave';
import { userStay } from '@/app/state/userStay';

import { useVisit } from './useVisit';

type Screens = Record<'Charging' | 'Settings' | 'Start' | 'Terms' | 'Document', undefined>;

const Area = createNativeStackNavigator<Screens>();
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
const Page = () => null;
const Charging = () => (
  <Stack.Navigator>
    <Stack.Screen name="Start" component={Start} />
    <Stack.Screen name="Terms" component={Terms} />
    <Stack.Screen name="Document" component={Page} />
  </Stack.Navigator>
);

const open = (name: keyof Screens) => () => tree.navigate(name);
const back = () => tree.goBack();
const consent = () => agree();
const waitForHours = () => {
  const later = Date.now() + 2 * 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
};

afterEach(() => jest.restoreAllMocks());

test.each<[string, number, (() => void)[]]>([
  ['starts the car', 1, [consent]],
  ['after reading them starts the car', 1, [open('Document'), back, consent]],
  ['and reading on starts nothing, also after the return', 0, [open('Document'), consent, back]],
  ['after a look at another part of the app starts nothing', 0, [open('Settings'), back, consent]],
  ['hours later starts nothing', 0, [waitForHours, consent]],
  ['as another user starts nothing', 0, [userStay.end, consent]],
])('agreeing to the terms %s', async (_, starts, steps) => {
  render(
    <NavigationContainer ref={tree}>
      <Area.Navigator>
        <Area.Screen name="Charging" component={Charging} />
        <Area.Screen name="Settings" component={Page} />
      </Area.Navigator>
    </NavigationContainer>,
  );
  const start = jest.fn();
  const pressStart = (needsTerms: boolean) =>
    press(async (visit) => {
      if (!needsTerms || (await visit.ask(() => tree.navigate('Terms')))) start();
    });
  await act(async () => void pressStart(true));
  for (const step of steps) await act(async () => step());
  expect(tree.getCurrentRoute()?.name).toBe('Start');
  expect(start).toHaveBeenCalledTimes(starts);

  await act(() => pressStart(false));
  expect(start).toHaveBeenCalledTimes(starts + 1);
});
