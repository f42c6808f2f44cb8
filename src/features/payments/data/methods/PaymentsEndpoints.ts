import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { CHANGES_UNHEARD, PaymentApiTag, SessionApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type BankListEntry,
  type BankTransferTypeEnum,
  isHttpError,
  type PaymentMethod,
  type PaymentMethodIntent,
  type PaymentMethodTypeEnum,
  type PaymentTransaction,
  type PspStatusEnum,
  type SDK,
  type TransactionFailureReport,
} from '@/backend_client';

import {
  type NewPaymentMethod,
  type NewSepaMandate,
  PaymentProcessorService,
} from '../processor/PaymentProcessorService';
import type { ProcessorType } from '../processor/processorRules';
import { setDefaultAmongPaymentMethods } from './paymentMethodRules';

/** Cache keys under which all screens share the same request. */
export const PaymentsCacheKeys = Object.freeze({ DELETE_PAYMENT_METHOD: 'deletePaymentMethod' } as const);

/** The kind of method to add; left out for a card. */
interface IntentRequest {
  methodType: PaymentMethodTypeEnum;
  bankTransferType?: BankTransferTypeEnum;
}

/** Includes the methods that may pay a finished session: users can add one there too. */
const CHANGED_BY_ADDING = [PaymentApiTag.GetPayments, SessionApiTag.GetAvailableSessionPaymentMethods];

const readMethods = (sdk: SDK) => sdk.payment().getProfilePaymentMethods({});

/**
 * If no answer comes, a method that wasn't listed before shows that it was saved. Also after a refusal: browsers repeat
 * an unanswered request, and the second is refused if the first has saved the method. After a failure in the
 * processor's sheet there is no need to look: nothing was sent.
 */
const saveMethod = async (sdk: SDK, save: () => Promise<void>): Promise<null> => {
  // Read anew: the cached list may lack methods that were added on another phone.
  const before = await untilAnswered(() => readMethods(sdk));
  const isNew = ({ id }: PaymentMethod) => before.every((method) => method.id !== id);
  return orFindOut(
    save().then(() => null),
    async () => ((await readMethods(sdk)).some(isNew) ? null : undefined),
    isHttpError,
  );
};

export const PaymentsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getPaymentMethods: build.query<PaymentMethod[], void>({
      queryFn: fromBackend(readMethods),
      providesTags: [PaymentApiTag.GetPayments, CHANGES_UNHEARD],
    }),

    addNewPaymentMethod: build.mutation<null, { paymentProcessorType?: ProcessorType; options: NewPaymentMethod }>({
      queryFn: fromBackend((sdk, { paymentProcessorType, options }) =>
        saveMethod(sdk, () => PaymentProcessorService.addNewPayment(paymentProcessorType, options)),
      ),
      invalidatesTags: CHANGED_BY_ADDING,
    }),

    addNewSepaTokenizedPaymentMethod: build.mutation<null, NewSepaMandate>({
      queryFn: fromBackend((sdk, mandate) =>
        saveMethod(sdk, () => PaymentProcessorService.addNewSepaTokenizedPaymentMethod(mandate)),
      ),
      invalidatesTags: CHANGED_BY_ADDING,
    }),

    /** The first step of adding a method. Each method needs an intent of its own. */
    getPaymentMethodIntent: build.query<PaymentMethodIntent, IntentRequest | void>({
      queryFn: fromBackend((sdk, payload) => sdk.payment().replaceProfilePaymentMethods(payload ? { payload } : {})),
      keepUnusedDataFor: 0,
    }),

    /** The screen shows the new default at once. */
    setDefaultPaymentMethod: build.mutation<boolean, PaymentMethod['id']>({
      queryFn: fromBackend((sdk, id) =>
        inTurn('default payment method', () =>
          orFindOut<boolean>(
            sdk
              .payment()
              .updateProfilePaymentMethod({ id, payload: { is_default: true } })
              .then(() => true),
            async () => (await readMethods(sdk)).find((method) => method.id === id)?.default || undefined,
          ),
        ),
      ),
      onQueryStarted(id, { dispatch, queryFulfilled }) {
        dispatch(changeMethods((methods) => setDefaultAmongPaymentMethods(methods, id), queryFulfilled));
      },
      invalidatesTags: (_, error) => (error ? [PaymentApiTag.GetPayments] : []),
    }),

    /** Answers with the methods that remain, which become the new list. */
    deletePaymentMethod: build.mutation<PaymentMethod[], PaymentMethod['id']>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        // Looks after a refusal too: another phone, or a request without an answer, may have deleted the method.
        const methods = await orFindOut(
          sdk.payment().deleteProfilePaymentMethod({ id }),
          async () => {
            const remaining = await readMethods(sdk);
            return remaining.some((method) => method.id === id) ? undefined : remaining;
          },
          () => true,
        );
        dispatch(changeMethods(() => methods));
        return methods;
      }),
    }),

    getProfileBankList: build.query<BankListEntry[], void>({
      queryFn: fromBackend((sdk) => sdk.payment().getProfileBankList({})),
    }),

    getTransactionStatus: build.query<{ pspStatus: PspStatusEnum }, PaymentTransaction['id']>({
      queryFn: fromBackend((sdk, paymentTransactionId) =>
        sdk.payment().getPaymentTransactionByPaymentTransactionIdStatus({ paymentTransactionId }),
      ),
    }),

    markTransactionAsFailed: build.mutation<
      boolean,
      { transactionId: PaymentTransaction['id']; payload: TransactionFailureReport }
    >({
      queryFn: fromBackend(async (sdk, { transactionId, payload }) => {
        await sdk.payment().updatePaymentTransactionMarkFailed({ paymentTransactionId: transactionId, payload });
        return true;
      }),
    }),
  }),
});

export const {
  useGetPaymentMethodsQuery,
  useLazyGetPaymentMethodsQuery,
  useAddNewPaymentMethodMutation,
  useAddNewSepaTokenizedPaymentMethodMutation,
  useLazyGetPaymentMethodIntentQuery,
  useSetDefaultPaymentMethodMutation,
  useDeletePaymentMethodMutation,
  useGetProfileBankListQuery,
  useLazyGetTransactionStatusQuery,
  useMarkTransactionAsFailedMutation,
} = PaymentsEndpoints;
/** @public */
export const { useGetPaymentMethodIntentQuery } = PaymentsEndpoints;

const changeMethods = (change: (methods: PaymentMethod[]) => PaymentMethod[], until?: Promise<unknown>): AppThunk =>
  tell(PaymentsEndpoints.endpoints.getPaymentMethods, undefined, change, { until });
