/*
 * Pays a session by debit through the real form and store, with only the payment sheet and the
 * leaving replaced. It then checks that no open payment is left for that session.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { payingOf } from '@/features/session_summary/data/paying/payingRules';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { renderInApp } from '../../../../../test/renderInApp';
import { openPayments } from '../../data/wallet/openPayments';
import { PayWithSepaBankTransferContainer } from './PayWithSepaBankTransferContainer';

const Stack = createNativeStackNavigator();
const mockLeave = jest.fn();
jest.mock('@/app/routes/useLeave', () => ({ useLeave: () => mockLeave }));

test('a debit that was told as done doesn’t pass for the payment of a later debt', async () => {
  // An answer without an error sends the form's handler down its success path.
  jest.spyOn(paymentSheet, 'payByDebit').mockResolvedValue({});
  jest.spyOn(paymentSheet, 'isPaid').mockResolvedValue(true);
  const { store } = renderInApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Pay">
          {() => <PayWithSepaBankTransferContainer sessionId="1" paymentReference="secret" />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The keys are the test ids of the form's fields, so each value is typed into its own field.
  const account = { iban: 'DE89370400440532013000', name: 'Anna', email: 'anna@charge.demo' };
  for (const [field, value] of Object.entries(account))
    await act(async () => fireEvent.changeText(screen.getByTestId(field), value));
  await act(async () => fireEvent.press(screen.getByText('Pay with SEPA')));
  expect(mockLeave).toHaveBeenCalled();
  // `isPaid` is mocked to say yes, so a note left behind could pass for a paid one. 'over' shows
  // that it was forgotten.
  expect(await store.dispatch(openPayments.settle(payingOf('1')))).toBe('over');
});
