import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { WebViewPaymentMethod } from './WebViewPaymentMethod';

const mockTell = jest.fn();
jest.mock('@/design_system/components/toast/useToast', () => ({ useToast: () => ({ showErrorToast: mockTell }) }));

const Stack = createNativeStackNavigator();

test('a processor’s page that can’t be loaded leads back, and not without a word', () => {
  const tree = createNavigationContainerRef<ParamListBase>();
  renderInApp(
    <NavigationContainer ref={tree}>
      <Stack.Navigator>
        <Stack.Screen name="Methods">{() => null}</Stack.Screen>
        <Stack.Screen name="AddCard">
          {() => (
            <WebViewPaymentMethod
              paymentMethodResponse={{ redirectUrl: 'https://cards.example' }}
              currentPaymentProcessor={undefined}
              isError={false}
              renderAlert={() => null}
              onSubmit={() => {}}
            />
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => tree.navigate('AddCard'));
  fireEvent(screen.getByTestId('webview'), 'error', { nativeEvent: { code: -1009, url: 'https://cards.example' } });
  expect(tree.getCurrentRoute()?.name).toBe('Methods');
  expect(mockTell).toHaveBeenCalledWith(expect.stringContaining('try again later'));
});
