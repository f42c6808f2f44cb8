import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { runningChanges } from '@/app/cache/runningChanges';
import { CHANGES_UNHEARD, TopUpApiTag } from '@/app/cache/tags';
import type { RootState } from '@/app/state/RootState';
import type {
  PaymentTransaction,
  TopUpPackage,
  TopUpPurchase,
  TopUpPurchasePayload,
  TopUpStatus,
} from '@/backend_client';
import { updateTermsConsentRequiredCache } from '@/features/auth/data/terms/TermsEndpoints';

import { isCredited } from './isCredited';
import { purchaseRecord, WALLET_TAGS } from './purchaseRecord';

/** Cache key of the latest purchase's request. How that purchase stands is told by its record. */
export const TopUpCacheKeys = Object.freeze({ TopUpPurchase: 'TopUpPurchase' } as const);

const AUTO_TOP_UP = 'autoTopUp';

interface OfPackage {
  topUpId: TopUpPackage['id'];
}

interface Order extends OfPackage {
  payload: TopUpPurchasePayload;
  /** Marks of the wallet's earlier movements: if the answer is lost, a new credit shows that it was made. */
  known?: number[];
}

/** The package as it is on offer now. */
export const packageOf = (state: RootState, topUpId: TopUpPackage['id'] | undefined): TopUpPackage | undefined =>
  TopUpEndpoints.endpoints.getTopUpPackages
    .select()(state)
    .data?.find(({ id }) => id === topUpId);

export const TopUpEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getTopUpPackages: build.query<TopUpPackage[], void>({
      queryFn: fromBackend((sdk) => sdk.topUps().getTopUp({})),
      providesTags: [TopUpApiTag.GetTopUpPackages, CHANGES_UNHEARD],
    }),

    getTopUpStatus: build.query<TopUpStatus, void>({
      queryFn: fromBackend((sdk) => sdk.topUps().getTopUpStatus({})),
      providesTags: [TopUpApiTag.GetTopUpStatus, CHANGES_UNHEARD],
    }),

    /** A purchase that needs another step fails: the body of the error names the payment to confirm. */
    createTopUpPurchase: build.mutation<TopUpPurchase & OfPackage, Order>({
      queryFn: fromBackend(async (sdk, { topUpId, payload, known }, { dispatch, getState }) => {
        const buy = () => sdk.topUps().createTopUpPurchase({ top_up_id: topUpId, payload });
        if (payload.enableAutoTopUp) runningChanges.overtake(AUTO_TOP_UP);
        const send = payload.enableAutoTopUp ? inTurn(AUTO_TOP_UP, buy) : buy();
        const findOut = async (marks: number[]) =>
          (await isCredited(sdk, packageOf(getState(), topUpId), marks)) ? {} : undefined;
        const answer = await (known ? orFindOut<TopUpPurchase>(send, () => findOut(known)) : send);
        if (payload.terms) dispatch(updateTermsConsentRequiredCache(payload.terms));
        return { ...answer, topUpId };
      }),
      invalidatesTags: WALLET_TAGS,
    }),

    createAutoTopUp: build.mutation<OfPackage, TopUpPackage['id']>({
      queryFn: fromBackend(async (sdk, topUpId) => {
        runningChanges.overtake(AUTO_TOP_UP);
        await orFindOut<unknown>(
          inTurn(AUTO_TOP_UP, () => sdk.topUps().createTopUpAutoTopUp({ top_up_id: topUpId })),
          async () => (await sdk.topUps().getTopUpStatus({})).autoTopUpPackage?.id === topUpId || undefined,
        );
        return { topUpId };
      }),
      invalidatesTags: [TopUpApiTag.GetTopUpStatus],
    }),

    /** Tried several times, as a top-up that stays on goes on buying. */
    disableAutoTopUp: build.mutation<null, void>({
      queryFn: withRetries(
        fromBackend(async (sdk) => {
          await inTurn(AUTO_TOP_UP, () => sdk.topUps().deleteTopUpAutoTopUp({}));
          return null;
        }),
        { maxRetries: 5, subject: () => AUTO_TOP_UP },
      ),
      invalidatesTags: [TopUpApiTag.GetTopUpStatus],
    }),

    /** A payment that waits for the user's bank. It is read again and again until that is over. */
    getTopUpScaTransaction: build.query<PaymentTransaction, PaymentTransaction['id']>({
      queryFn: fromBackend(async (sdk, paymentTransactionId, { dispatch }) => {
        const transaction = await sdk.payment().getPaymentTransactionByPaymentTransactionId({ paymentTransactionId });
        dispatch(purchaseRecord.hear(paymentTransactionId, transaction));
        return transaction;
      }),
      providesTags: [TopUpApiTag.GetTopUpScaTransaction],
    }),

    cancelScaTransaction: build.mutation<null, PaymentTransaction['id']>({
      queryFn: fromBackend(async (sdk, paymentTransactionId) => {
        await sdk.payment().updatePaymentTransactionCancelSca({ paymentTransactionId });
        return null;
      }),
      invalidatesTags: [TopUpApiTag.GetTopUpStatus],
    }),
  }),
});

export const {
  useGetTopUpPackagesQuery,
  useGetTopUpStatusQuery,
  useCreateTopUpPurchaseMutation,
  useCreateAutoTopUpMutation,
  useDisableAutoTopUpMutation,
  useGetTopUpScaTransactionQuery,
} = TopUpEndpoints;
/** @public */
export const { useLazyGetTopUpScaTransactionQuery, useCancelScaTransactionMutation } = TopUpEndpoints;
