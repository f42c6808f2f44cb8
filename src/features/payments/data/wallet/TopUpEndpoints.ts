import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { orFindOut } from '@/app/cache/orFindOut';
import { runningChanges } from '@/app/cache/runningChanges';
import { PaymentApiTag, ProfileApiTag, TopUpApiTag } from '@/app/cache/tags';
import type { RootState } from '@/app/state/RootState';
import type {
  PaymentTransaction,
  Profile,
  TopUpPackage,
  TopUpPurchase,
  TopUpPurchasePayload,
  TopUpStatus,
} from '@/backend_client';
import { ProfileEndpoints } from '@/features/account/data/profile/ProfileEndpoints';
import { updateTermsConsentRequiredCache } from '@/features/auth/data';

/** Under this key every screen follows the one purchase, whoever began it. */
export const TopUpCacheKeys = Object.freeze({ TopUpPurchase: 'TopUpPurchase' } as const);

/** What a top-up changes; it may also have switched the automatic one on. */
export const WALLET_TAGS = [ProfileApiTag.Profile, PaymentApiTag.GetBalanceHistory, TopUpApiTag.GetTopUpStatus];

const AUTO_TOP_UP = 'autoTopUp';

interface OfPackage {
  topUpId: TopUpPackage['id'];
}

/** Without the price, any rise of the balance counts. */
const isCredited = (before: Profile | undefined, after: Profile, price = 0): boolean => {
  const balanceOf = (profile: Profile) => profile.balances?.[0]?.amount ?? 0;
  const rise = before ? balanceOf(after) - balanceOf(before) : 0;
  // Sums of decimals are a hair off.
  return rise > 0 && rise > price - 0.001;
};

const priceOf = (state: RootState, topUpId: TopUpPackage['id']): number | undefined =>
  TopUpEndpoints.endpoints.getTopUpPackages
    .select()(state)
    .data?.find(({ id }) => id === topUpId)?.price;

export const TopUpEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getTopUpPackages: build.query<TopUpPackage[], void>({
      queryFn: fromBackend((sdk) => sdk.topUps().getTopUp({})),
      providesTags: [TopUpApiTag.GetTopUpPackages],
    }),

    getTopUpStatus: build.query<TopUpStatus, void>({
      queryFn: fromBackend((sdk) => sdk.topUps().getTopUpStatus({})),
      providesTags: [TopUpApiTag.GetTopUpStatus],
    }),

    /** A purchase that needs another step fails: the body of the error names the payment to confirm. */
    createTopUpPurchase: build.mutation<TopUpPurchase & OfPackage, OfPackage & { payload: TopUpPurchasePayload }>({
      queryFn: fromBackend(async (sdk, { topUpId, payload }, { dispatch, getState }) => {
        if (payload.enableAutoTopUp) runningChanges.overtake(AUTO_TOP_UP);
        const { data: before } = ProfileEndpoints.endpoints.getProfile.select()(getState());
        const purchase = await orFindOut(
          sdk.topUps().createTopUpPurchase({ top_up_id: topUpId, payload }),
          async () => {
            // The other ways to pay move no money with this request.
            if (typeof payload.paymentMethodId !== 'number') return undefined;
            return isCredited(before, await sdk.profile().getProfile({}), priceOf(getState(), topUpId))
              ? {}
              : undefined;
          },
        );
        if (payload.terms) dispatch(updateTermsConsentRequiredCache(payload.terms));
        return { ...purchase, topUpId };
      }),
      invalidatesTags: WALLET_TAGS,
    }),

    createAutoTopUp: build.mutation<OfPackage, TopUpPackage['id']>({
      queryFn: fromBackend(async (sdk, topUpId) => {
        runningChanges.overtake(AUTO_TOP_UP);
        await orFindOut<unknown>(
          sdk.topUps().createTopUpAutoTopUp({ top_up_id: topUpId }),
          async () => (await sdk.topUps().getTopUpStatus({})).autoTopUpPackage?.id === topUpId || undefined,
        );
        return { topUpId };
      }),
      invalidatesTags: [TopUpApiTag.GetTopUpStatus],
    }),

    /** Left on, it goes on buying. */
    disableAutoTopUp: build.mutation<null, void>({
      queryFn: withRetries(
        fromBackend(async (sdk) => {
          await sdk.topUps().deleteTopUpAutoTopUp({});
          return null;
        }),
        { maxRetries: 5, subject: () => AUTO_TOP_UP },
      ),
      invalidatesTags: [TopUpApiTag.GetTopUpStatus],
    }),

    /** A payment that waits for the user's bank; asked again and again meanwhile. */
    getTopUpScaTransaction: build.query<PaymentTransaction, PaymentTransaction['id']>({
      queryFn: fromBackend((sdk, paymentTransactionId) =>
        sdk.payment().getPaymentTransactionByPaymentTransactionId({ paymentTransactionId }),
      ),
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
  useLazyGetTopUpScaTransactionQuery,
  useCancelScaTransactionMutation,
} = TopUpEndpoints;
