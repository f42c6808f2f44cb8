import type { AppThunk } from '@/app/state/AppDispatch';
import type { PaymentMethod, UserSubscription } from '@/backend_client';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';
import type { Bill, Debt } from '@/features/payments/data/wallet/payDebt';

import { readLatestSettings, selectUserSubscription, SubscriptionsEndpoints } from '../SubscriptionsEndpoints';

type Own = UserSubscription | null | undefined;

/** What the user owes for their plan after a payment of it has failed. `linesOf` writes what the screen shows of that. */
export const planDebt =
  (paymentMethodId: PaymentMethod['id'], linesOf: (own: Own) => string[]): AppThunk<Omit<Debt, 'name'>> =>
  (dispatch, getState) => {
    const billOf = (own: Own): Bill => ({
      isPaid: !own?.hasFailedPayment && !requiresSCA(own?.pendingTransaction),
      lines: linesOf(own),
      payment: own?.pendingTransaction,
    });
    const { payForSubscription } = SubscriptionsEndpoints.endpoints;
    return {
      seen: billOf(selectUserSubscription(getState())),
      read: async () => billOf((await dispatch(readLatestSettings()))?.userSubscription),
      pay: async () => (await dispatch(payForSubscription.initiate(paymentMethodId)).unwrap()).pendingTransaction,
    };
  };
