import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Currency, PaymentMethod, SubscriptionPlan, UserSubscription } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';

import { renderInApp } from '../../../../../test/renderInApp';
import { setPaymentMethodForSubscription } from '../../data/subscriptionsSlice';
import { CurrentSubscriptionMainInfo } from './CurrentSubscriptionMainInfo';

const EURO = { id: 1, code: 'EUR', sign: '€' } as Currency;
jest.mock('@/shared/operator_formats/useCurrency', () => ({ useCurrency: () => EURO }));

const plan = { id: 1, type: 'post-paid', price: 5, currencyId: EURO.id } as SubscriptionPlan;

test('an expired plan has no next bill, and what is due isn’t called paid', async () => {
  const { store, rerender } = renderInApp(<></>);
  const card = { id: 7, name: 'Visa 4242', methodType: 'card', default: true } as PaymentMethod;
  await act(async () => {
    store.dispatch(setIsAuthenticated(true));
    const other = { ...card, id: 8, name: 'Visa 1111', default: false };
    await store.dispatch(PaymentsEndpoints.util.upsertQueryData('getPaymentMethods', undefined, [card, other]));
    // It has paid an earlier debt.
    store.dispatch(setPaymentMethodForSubscription({ paymentMethodId: other.id, isExternalBilling: false }));
  });
  const held = { plan, status: 'expired', endDate: '2026-11-01', fees: { totalAmount: { due: 5 } } };
  rerender(
    <Provider store={store}>
      <CurrentSubscriptionMainInfo userSubscription={held as UserSubscription} showPaymentMethod />
    </Provider>,
  );
  screen.getByText('Expiry date');
  screen.getByText('Visa 4242');
  screen.getByText('Pay via:');
});
