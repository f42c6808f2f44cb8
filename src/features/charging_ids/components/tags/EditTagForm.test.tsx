/*
 * Checks which payment method EditTagForm sends when the user merely renames a card. The forms
 * share one choice in the store, so the tests put a foreign choice there, or mount a second form,
 * and then look at the payload that reaches the mocked SDK. Each test seeds the store before the
 * first form mounts.
 */
import type { ReactElement } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { IdTagTypeEnum, type PaymentMethod, RfidCardStatusEnum } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { setRfIdPaymentMethod } from '@/features/payments/data/paymentSlice';

import { renderInApp } from '../../../../../test/renderInApp';
import { EditTagForm } from './EditTagForm';

/**
 * Jest moves jest.mock calls to the top of the file and lets their factories refer to outer
 * variables whose names begin with "mock".
 */
const mockUpdate = jest.fn(async (_call: object) => ({ id: 5 }));
/**
 * With no tags in the answer there is no latest state, so the payload holds just the changes
 * unless a test queues another answer.
 */
const mockRead = jest.fn(async (): Promise<object[]> => []);
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    until: () => ({ rfid: () => ({ updateProfileRfid: mockUpdate, getProfileRfids: mockRead }) }),
  }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

/**
 * Method 201 is the default one, which pays for a card that has no method of its own.
 */
const METHODS = [201, 202].map((id) => ({ id, methodType: 'card', default: id === 201 }) as PaymentMethod);

// The last column is what goes out besides the new name. In the third case the form still knows
// the card as active with 201, but the latest read says suspended with 203, and those must survive
// the renaming.
test.each([
  ['a card that has a method', 201, undefined, {}],
  ['a card that has no method yet', null, undefined, { payment_method: 201 }],
  [
    'a card that was changed on another phone',
    201,
    { id: 5, name: 'Lost', status: 'suspended', payment_method: 203 },
    { status: 'suspended', payment_method: 203 },
  ],
])('what was chosen for another card doesn’t pay for %s', async (_, payment_method, latest, others) => {
  if (latest) mockRead.mockResolvedValueOnce([latest]);
  // Rendering nothing first yields a store that can be filled before the form exists.
  const { store, rerender } = renderInApp(<></>);
  const tag = { id: 5, type: IdTagTypeEnum.Rfid, name: 'Key ring', token: '04', status: RfidCardStatusEnum.Active };
  await act(async () => {
    store.dispatch(setIsAuthenticated(true));
    await store.dispatch(PaymentsEndpoints.util.upsertQueryData('getPaymentMethods', undefined, METHODS));
    // This stands for a choice made for another card. If it leaked into the form under test, 202
    // would appear in the payload.
    store.dispatch(setRfIdPaymentMethod({ paymentId: 202 }));
  });
  rerender(
    <Provider store={store}>
      <EditTagForm id={5} type={tag.type} tag={{ ...tag, payment_method }} onSaved={() => {}} />
    </Provider>,
  );
  await act(async () => fireEvent.changeText(screen.getByDisplayValue('Key ring'), 'Spare'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(mockUpdate).toHaveBeenLastCalledWith({ id: 5, payload: { name: 'Spare', ...others } });
});

test('a form keeps its payment method while another form covers it', async () => {
  const { store, rerender } = renderInApp(<></>);
  const formOf = (id: number, payment_method: number) => (
    <EditTagForm
      key={id}
      id={id}
      type={IdTagTypeEnum.Rfid}
      tag={{ id, type: IdTagTypeEnum.Rfid, name: `Card ${id}`, token: '04', status: 'active', payment_method }}
      onSaved={() => {}}
    />
  );
  // The forms are keyed by id, so form 5 stays mounted, with its state, while form 6 comes and
  // goes.
  const show = (...forms: ReactElement[]) => rerender(<Provider store={store}>{forms}</Provider>);
  await act(async () => {
    store.dispatch(setIsAuthenticated(true));
    await store.dispatch(PaymentsEndpoints.util.upsertQueryData('getPaymentMethods', undefined, METHODS));
  });
  show(formOf(5, 201));
  // Mounting form 6 puts 202 into the shared choice; removing it in the next step has to bring
  // back the choice of form 5.
  show(formOf(5, 201), formOf(6, 202));
  show(formOf(5, 201));
  await act(async () => fireEvent.changeText(screen.getByDisplayValue('Card 5'), 'Spare'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  // No payment_method here means that the choice put back counts as the card's own, not as a new
  // one.
  expect(mockUpdate).toHaveBeenLastCalledWith({
    id: 5,
    payload: { name: 'Spare' },
  });
});
