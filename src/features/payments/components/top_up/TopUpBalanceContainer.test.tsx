import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { TopUpBalanceContainer } from './TopUpBalanceContainer';

type Screens = Record<'Start' | 'TopUp' | 'Link', undefined>;

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();
const Other = () => null;

test('a user who comes back after their purchase has gone through isn’t offered the same packages again', () => {
  const { store } = renderInApp(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Other} />
        <Stack.Screen name="TopUp" component={TopUpBalanceContainer} />
        <Stack.Screen name="Link" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const purchase = store.dispatch(purchaseRecord.begin({ stage: 'sending' }));
  act(() => tree.navigate('TopUp'));
  act(() => tree.navigate('Link'));
  act(() => void store.dispatch(purchaseRecord.move(purchase, { stage: 'bought', isNews: true })));
  expect(tree.getCurrentRoute()?.name).toBe('Link');
  act(() => tree.goBack());
  expect(tree.getCurrentRoute()?.name).toBe('Start');
});
