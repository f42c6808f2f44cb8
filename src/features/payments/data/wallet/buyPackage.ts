import { answerOf, type Failure } from '@/app/cache/answerOf';
import { api } from '@/app/cache/api';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { PaymentApiTag, TopUpApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { ErrorBody, TopUpPackage, TopUpPurchasePayload } from '@/backend_client';

import { TopUpCacheKeys, TopUpEndpoints } from './TopUpEndpoints';

/** What the backend has prepared for the phone's wallet. */
interface WalletDemand {
  paymentIntentSecret: string;
  currencyCode?: string;
  amount?: number;
}

export type PurchaseOutcome =
  | { kind: 'bought'; paymentReference?: string }
  /** The payment waits: for the user's word to their bank, or for the phone's wallet. */
  | { kind: 'waiting'; transactionId?: number; wallet?: WalletDemand }
  | { kind: 'failed' }
  /** Another purchase is under way, or the user has left. */
  | { kind: 'dropped' };

const { createTopUpPurchase } = TopUpEndpoints.endpoints;
const SHARED = { fixedCacheKey: TopUpCacheKeys.TopUpPurchase };

export const selectIsBuyingPackage = (state: RootState): boolean =>
  createTopUpPurchase.select({ ...SHARED, requestId: undefined })(state).isLoading;

export const outcomeOfRefusal = (error: Failure): PurchaseOutcome => {
  if (error.code === 'ERR_CANCELED') return { kind: 'dropped' };

  const { transactionId, clientSecret, currency, amount }: ErrorBody = answerOf(error).body;
  if (!transactionId && !clientSecret) return { kind: 'failed' };
  const wallet = clientSecret ? { paymentIntentSecret: clientSecret, currencyCode: currency, amount } : undefined;
  return { kind: 'waiting', transactionId, wallet };
};

/** Buys a package of credit, one at a time in the whole app. */
export const buyPackage =
  (topUpId: TopUpPackage['id'], payload: TopUpPurchasePayload): AppThunk<Promise<PurchaseOutcome>> =>
  async (dispatch, getState) => {
    if (selectIsBuyingPackage(getState())) return { kind: 'dropped' };
    const request = dispatch(createTopUpPurchase.initiate({ topUpId, payload }, SHARED));
    const { data, error } = await request;
    if (data) return { kind: 'bought', paymentReference: data.paymentReference };
    // Only a success is left for the next screen to announce.
    request.reset();
    const outcome = outcomeOfRefusal(error);
    // The package or the card may be gone since it was read.
    if (outcome.kind === 'failed' && !mayHaveActed(error))
      dispatch(api.util.invalidateTags([TopUpApiTag.GetTopUpPackages, PaymentApiTag.GetPayments]));
    return outcome;
  };
