import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { useLastingWork } from '@/app/state/useLastingWork';

import { renderInApp } from '../../../../../test/renderInApp';
import { AddCardPaymentMethodContainer } from './AddCardPaymentMethodContainer';
import { ADDING_METHOD } from './ADDING_METHOD';

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();

test('who comes back while their card is being added is led to the list, not asked for the same card', async () => {
  let save = () => {};
  const saving = new Promise<void>((resolve) => (save = resolve));
  let addCard = () => {};
  const Methods = () => {
    const { alone } = useLastingWork(ADDING_METHOD);
    addCard = () => void alone(() => saving);
    return null;
  };
  const tree = createNavigationContainerRef<ParamListBase>();
  renderInApp(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Methods" component={Methods} />
        <Stack.Screen name="AddCard" component={AddCardPaymentMethodContainer} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => addCard());
  act(() => tree.navigate('AddCard'));
  expect(tree.getCurrentRoute()?.name).toBe('AddCard');
  await act(async () => save());
  expect(tree.getCurrentRoute()?.name).toBe('Methods');
});
