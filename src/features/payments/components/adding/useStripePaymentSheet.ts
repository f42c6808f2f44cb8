import Constants from 'expo-constants';

import { toRequestError } from '@/app/cache/RequestError';
import { useTranslation } from '@/app/localisation/useTranslation';
import { userStay } from '@/app/state/userStay';
import { PaymentProcessorTypeEnum } from '@/backend_client';
import { useTheme, useToast } from '@/design_system';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import {
  type ErrorDetails,
  getPaymentErrorDetails,
  getPaymentIntentErrorDetails,
} from '../../data/methods/addingErrors';
import {
  useAddNewPaymentMethodMutation,
  useLazyGetPaymentMethodIntentQuery,
} from '../../data/methods/PaymentsEndpoints';
import { reportSheetError, reportTrouble } from '../../data/processor/troubleReports';
import { ADDING_METHOD } from './ADDING_METHOD';
import { createPaymentSheetConfig } from './createPaymentSheetConfig';

/**
 * Adds a card in the processor's own sheet, unless the user has left before that is ready. True once the user has
 * completed the sheet, even if saving the card fails after that; `onSaved` is called only once it is saved.
 */
export const useStripePaymentSheet = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const merchantDisplayName = useOperator().operatorName || Constants.expoConfig?.name;
  const [askForIntent] = useLazyGetPaymentMethodIntentQuery();
  const [save] = useAddNewPaymentMethodMutation();
  const { act, isActing } = useVisit(ADDING_METHOD);

  const tell = ({ title, message }: ErrorDetails) => {
    if (message) showErrorToast(title ? `${title}\n${message}` : message);
  };

  const prepare = async (clientSecret: string | undefined) => {
    if (!clientSecret || !merchantDisplayName) throw new Error('The sheet lacks its secret or its merchant');
    const look = createPaymentSheetConfig(theme, t);
    const { error } = await paymentSheet.prepareCard({ ...look, clientSecret, merchantDisplayName });
    if (!error) return;
    reportTrouble('StripePaymentSheetInit', error.message, {
      StripePaymentSheetInit: {
        setupIntentPresent: true,
        merchantDisplayName,
        errorCode: error.code,
        errorType: error.type,
      },
    });
    throw new Error(error.message);
  };

  const addCard = async (visit: Visit, fail: typeof tell, onSaved?: () => void): Promise<boolean> => {
    const intent = await askForIntent().unwrap();
    await prepare(intent.client_secret);
    if (!visit.isHere()) return false;
    const { error } = await paymentSheet.presentCard();
    if (error?.code === 'Canceled') return false;
    if (error) {
      reportSheetError('PaymentSheet presentation failed', 'StripePaymentSheetError', error);
      throw new Error(error.message);
    }
    const saved = await save({ paymentProcessorType: PaymentProcessorTypeEnum.Stripe, options: intent });
    if (saved.error) fail(getPaymentErrorDetails(saved.error, t));
    else onSaved?.();
    return true;
  };

  const handlePresentPaymentSheet = async (onSaved?: () => void): Promise<boolean> => {
    let isCompleted = false;
    await act(async (visit) => {
      const fail = userStay.forThisUser(tell);
      try {
        isCompleted = await addCard(visit, fail, onSaved);
      } catch (error) {
        fail(getPaymentIntentErrorDetails(toRequestError(error), t));
      }
    });
    return isCompleted;
  };

  return { isLoading: isActing, handlePresentPaymentSheet };
};
