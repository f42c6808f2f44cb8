import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { TopUpBalanceContainer } from './TopUpBalanceContainer';

type Screens = Record<'Start' | 'TopUp' | 'Link', undefined>;

let mockEnd: () => void;
jest.mock('./useTopUpPurchase', () => ({
  useTopUpPurchase: ({ onBought }: { onBought: () => void }) => {
    mockEnd = onBought;
    return { isPaying: false, purchase: () => {} };
  },
}));
// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();
const Other = () => null;

test('who comes back after their purchase has gone through isn’t offered the same packages again', () => {
  renderInApp(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Other} />
        <Stack.Screen name="TopUp" component={TopUpBalanceContainer} />
        <Stack.Screen name="Link" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => tree.navigate('TopUp'));
  act(() => tree.navigate('Link'));
  act(() => mockEnd());
  expect(tree.getCurrentRoute()?.name).toBe('Link');
  act(() => tree.goBack());
  expect(tree.getCurrentRoute()?.name).toBe('Start');
});
