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

test.each([
  ['stays', false],
  ['looks at another page meanwhile', true],
])('who comes back while their card is being added, and %s, is led to the list', async (_, looksElsewhere) => {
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
        <Stack.Screen name="Help">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => addCard());
  act(() => tree.navigate('AddCard'));
  expect(tree.getCurrentRoute()?.name).toBe('AddCard');
  if (looksElsewhere) act(() => tree.navigate('Help'));
  await act(async () => save());
  if (looksElsewhere) await act(async () => tree.goBack());
  expect(tree.getCurrentRoute()?.name).toBe('Methods');
});
