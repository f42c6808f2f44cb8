import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { useScreenFocusEffect } from './useScreenFocusEffect';

type Screens = { First: undefined; Second: undefined };
const Stack = createNativeStackNavigator<Screens>();
const navigation = createNavigationContainerRef<Screens>();

const calls: string[] = [];
const takeCalls = () => calls.splice(0);
const First = () => {
  useScreenFocusEffect({ focusDelay: 100, onFocus: () => calls.push('focus'), onBlur: () => calls.push('blur') });
  return null;
};
const Second = () => null;

const after = (milliseconds: number, go = () => undefined as void) => {
  act(go);
  act(() => jest.advanceTimersByTime(milliseconds));
  return takeCalls();
};

test('each time a screen comes and goes, its callbacks run once', () => {
  jest.useFakeTimers();
  const { unmount } = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect([after(99), after(1)]).toEqual([[], ['focus']]);
  expect(after(500, () => navigation.navigate('Second'))).toEqual(['blur']);
  expect(after(50, () => navigation.goBack())).toEqual([]);
  expect(after(500, () => navigation.navigate('Second'))).toEqual(['blur']);
  expect(after(500, () => navigation.goBack())).toEqual(['focus']);
  unmount();
  expect(takeCalls()).toEqual(['blur']);
});
