import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useLeave } from './useLeave';

type Screens = Record<'Wallet' | 'Bank' | 'Settings', undefined>;

const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();
let end: () => void;
const keep = (leave: typeof end) => {
  end = leave;
};
const Bank = () => {
  const leave = useLeave();
  useEffect(() => keep(leave));
  return null;
};
const Other = () => null;

test.each([false, true])(
  'a screen that is done while another screen covers it (%j) is left once it is seen',
  (isCovered) => {
    render(
      <NavigationContainer ref={tree}>
        <Stack.Navigator>
          <Stack.Screen name="Wallet" component={Other} />
          <Stack.Screen name="Bank" component={Bank} />
          <Stack.Screen name="Settings" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    act(() => tree.navigate('Bank'));
    if (isCovered) act(() => tree.navigate('Settings'));
    act(() => end());
    if (isCovered) {
      expect(tree.getCurrentRoute()?.name).toBe('Settings');
      act(() => tree.goBack());
    }
    expect(tree.getCurrentRoute()?.name).toBe('Wallet');
  },
);
