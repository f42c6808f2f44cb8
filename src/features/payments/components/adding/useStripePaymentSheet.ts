import Constants from 'expo-constants';

import { toRequestError } from '@/app/cache/RequestError';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';
import { PaymentProcessorTypeEnum } from '@/backend_client';
import { useTheme, useToast } from '@/design_system';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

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
 * Adds a card in the processor's own sheet, unless the user has moved on before it is ready. True once the user has
 * completed it, even if saving fails after that.
 */
export const useStripePaymentSheet = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { showErrorToast } = useToast();
  const merchantDisplayName = useOperator().operatorName || Constants.expoConfig?.name;
  const [askForIntent] = useLazyGetPaymentMethodIntentQuery();
  const [save] = useAddNewPaymentMethodMutation();
  const { alone, isRunning } = useLastingWork(ADDING_METHOD);

  const tell = (stay: AbortSignal, { title, message }: ErrorDetails) => {
    if (message && !stay.aborted) showErrorToast(title ? `${title}\n${message}` : message);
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

  const addCard = async (stay: AbortSignal): Promise<boolean> => {
    const intent = await askForIntent().unwrap();
    await prepare(intent.client_secret);
    if (!navigation.isFocused()) return false;
    const { error } = await paymentSheet.presentCard();
    if (error?.code === 'Canceled') return false;
    if (error) {
      reportSheetError('PaymentSheet presentation failed', 'StripePaymentSheetError', error);
      throw new Error(error.message);
    }
    const saved = await save({ paymentProcessorType: PaymentProcessorTypeEnum.Stripe, options: intent });
    if (saved.error) tell(stay, getPaymentErrorDetails(saved.error, t));
    return true;
  };

  const handlePresentPaymentSheet = async (): Promise<boolean> => {
    const stay = userStay.signal();
    let isCompleted = false;
    await alone(async () => {
      try {
        isCompleted = await addCard(stay);
      } catch (error) {
        tell(stay, getPaymentIntentErrorDetails(toRequestError(error), t));
      }
    });
    return isCompleted;
  };

  return { isLoading: isRunning, handlePresentPaymentSheet };
};
