import { api } from '@/app/cache/api';
import { FRESH } from '@/app/cache/FRESH';
import { fromBackend } from '@/app/cache/fromBackend';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { type PagedList, pagedList } from '@/app/cache/pagedList';
import { CHANGES_UNHEARD, PaymentApiTag, SubscriptionsApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type {
  EvseId,
  PaymentTransaction,
  SubscriptionActivation,
  SubscriptionBillingHistoryEntry,
  SubscriptionPlan,
  SubscriptionSessionHistoryEntry,
  SubscriptionSettings,
  UserSubscription,
} from '@/backend_client';
import { updateTermsConsentRequiredCache } from '@/features/auth/data/terms/TermsEndpoints';

import { modifySubscriptionSettingsResponse } from './modifySubscriptionSettingsResponse';

/** Cache keys under which all screens follow the same request. */
export const SubscriptionsCacheKeys = Object.freeze({
  CancelSubscription: 'CancelSubscription',
  CancelScaTransaction: 'CancelScaTransaction',
} as const);

export const SubscriptionsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getSubscriptionSettings: build.query<SubscriptionSettings | null, void>({
      queryFn: fromBackend(async (sdk) =>
        modifySubscriptionSettingsResponse(await sdk.subscriptions().getSettingSubscriptions({})),
      ),
      providesTags: [SubscriptionsApiTag.SubscriptionSettings, CHANGES_UNHEARD],
    }),

    getCanUseChargingAllowance: build.query<boolean, EvseId>({
      queryFn: fromBackend(async (sdk, evse_id) => {
        const { can_use } = await sdk.subscriptions().getCanUseChargingAllowanceByEvseId({ evse_id });
        return can_use;
      }),
      // Whatever changes the settings, such as a session that uses up the free energy, may change the answer.
      providesTags: [
        SubscriptionsApiTag.CanUseChargingAllowance,
        SubscriptionsApiTag.SubscriptionSettings,
        CHANGES_UNHEARD,
      ],
    }),

    getSubscriptionPlans: build.query<SubscriptionPlan[], void>({
      queryFn: fromBackend((sdk) => sdk.subscriptions().getSubscriptionPlans({})),
      providesTags: [SubscriptionsApiTag.SubscriptionPlans, CHANGES_UNHEARD],
    }),

    getSubscriptionSessionHistory: build.query<SubscriptionSessionHistoryEntry[], void>({
      queryFn: fromBackend((sdk) => sdk.subscriptions().getSubscriptionSessionHistory({})),
      providesTags: [SubscriptionsApiTag.GetSubscriptionSessionHistory],
    }),

    getBillingHistory: build.query<PagedList<SubscriptionBillingHistoryEntry>, number | void>({
      ...pagedList((sdk, page) => sdk.subscriptions().getSubscriptionBillingHistory(page)),
      providesTags: [SubscriptionsApiTag.GetSubscriptionHistory],
    }),

    /** Begins, switches or renews a plan. The caller reads the settings again. */
    activateSubscriptionPlan: build.mutation<null, SubscriptionActivation>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        await sdk.subscriptions().createSubscriptionActivate({ payload });
        if (payload.terms) dispatch(updateTermsConsentRequiredCache(payload.terms));
        return null;
      }),
      invalidatesTags: [PaymentApiTag.GetPayments],
    }),

    cancelSubscriptionPlan: build.mutation<null, void>({
      queryFn: fromBackend(async (sdk) => {
        await sdk.subscriptions().updateSubscriptionCancel({});
        return null;
      }),
      invalidatesTags: [SubscriptionsApiTag.SubscriptionSettings, PaymentApiTag.GetPayments],
    }),

    /** Cancels a payment that waits for the bank's question. */
    cancelTransactionSCA: build.mutation<null, PaymentTransaction['id']>({
      queryFn: fromBackend(async (sdk, paymentTransactionId) => {
        await sdk.payment().updatePaymentTransactionCancelSca({ paymentTransactionId });
        return null;
      }),
      invalidatesTags: [SubscriptionsApiTag.SubscriptionSettings, PaymentApiTag.GetPayments],
    }),

    /** The caller reads the settings again. */
    payForSubscription: build.mutation<{ pendingTransaction?: PaymentTransaction | null }, number>({
      queryFn: fromBackend((sdk, paymentMethodId) =>
        sdk.subscriptions().createSubscriptionPay({ payload: { paymentMethodId } }),
      ),
    }),
  }),
});

export const {
  useGetSubscriptionSettingsQuery,
  useGetSubscriptionSessionHistoryQuery,
  useGetCanUseChargingAllowanceQuery,
  useGetSubscriptionPlansQuery,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
  useActivateSubscriptionPlanMutation,
  useGetBillingHistoryQuery,
} = SubscriptionsEndpoints;

/** The plan as it is on offer now. */
export const selectPlan = (state: RootState, planId: SubscriptionPlan['id']): SubscriptionPlan | undefined =>
  SubscriptionsEndpoints.endpoints.getSubscriptionPlans
    .select()(state)
    .data?.find(({ id }) => id === planId);

export const selectUserSubscription = (state: RootState): UserSubscription | null | undefined =>
  SubscriptionsEndpoints.endpoints.getSubscriptionSettings.select()(state).data?.userSubscription;

/** Rejects if the settings can't be read. */
export const readLatestSettings = (): AppThunk<Promise<SubscriptionSettings | null>> => async (dispatch) => {
  // A read that is under way may have begun before the latest change.
  await dispatch(SubscriptionsEndpoints.util.getRunningQueryThunk('getSubscriptionSettings', undefined));
  return dispatch(SubscriptionsEndpoints.endpoints.getSubscriptionSettings.initiate(undefined, FRESH)).unwrap();
};

/** Reads the user's plan, and nothing else that shares its tag; false when that fails. */
export const readOwnPlan = (): AppThunk<Promise<boolean>> => (dispatch) =>
  dispatch(readLatestSettings()).then(
    () => true,
    () => false,
  );

/** Takes over an announced subscription. An operator without subscriptions has no settings to change. */
export const updateUserSubscription =
  (userSubscription: UserSubscription): AppThunk =>
  (dispatch) => {
    dispatch(
      tell(
        SubscriptionsEndpoints.endpoints.getSubscriptionSettings,
        undefined,
        (settings) => settings && { ...settings, userSubscription },
      ),
    );
    dispatch(api.util.invalidateTags([SubscriptionsApiTag.CanUseChargingAllowance]));
  };

/** Reads the latest settings, and tries until the backend answers; `undefined` when it refuses. */
export const readSubscriptionSettingsAgain =
  (): AppThunk<Promise<SubscriptionSettings | undefined>> => async (dispatch) => {
    dispatch(api.util.invalidateTags([SubscriptionsApiTag.CanUseChargingAllowance]));
    return untilAnswered(async () => (await dispatch(readLatestSettings())) ?? {}).catch(() => undefined);
  };
