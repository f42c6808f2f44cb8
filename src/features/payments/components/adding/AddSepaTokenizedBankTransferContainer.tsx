import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { useLastingWork } from '@/app/state/useLastingWork';
import { BankTransferTypeEnum, PaymentMethodTypeEnum } from '@/backend_client';
import { FormPage } from '@/shared/forms/FormPage';

import { getPaymentErrorDetails } from '../../data/methods/addingErrors';
import { useAddNewSepaTokenizedPaymentMethodMutation } from '../../data/methods/PaymentsEndpoints';
import { ADDING_METHOD } from './ADDING_METHOD';
import { PayWithSepaBankTransferForm, type SepaTransferDetails } from './PayWithSepaBankTransferForm';
import { useEarlierAdding } from './useEarlierAdding';
import { useFreshIntent } from './useFreshIntent';

const MANDATE = { methodType: PaymentMethodTypeEnum.BankTransfer, bankTransferType: BankTransferTypeEnum.Sepa };

/** Saves an account from which the operator may debit. */
export const AddSepaTokenizedBankTransferContainer = () => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { intent, isLoading, failure, renew } = useFreshIntent(MANDATE);
  const [save, { error }] = useAddNewSepaTokenizedPaymentMethodMutation();
  const { alone, isRunning } = useLastingWork(ADDING_METHOD);

  const close = useLeave(() => navigation.getParent()?.goBack());
  useEarlierAdding(close);

  const submit = ({ iban, ...billingDetails }: SepaTransferDetails) =>
    alone(async () => {
      if (!intent) return;
      const saved = await save({ paymentMethodIntent: intent, paymentMethodData: { iban, billingDetails } });
      // The secret is used up if the account was confirmed in spite of the error, so another try needs a new one.
      if (saved.error) await renew();
      else close();
    });

  return (
    <FormPage
      showLoading={isLoading}
      errorComponent={{ ...failure, show: failure.show && !intent, onErrorRetry: () => void renew() }}
    >
      <PayWithSepaBankTransferForm
        buttonText={t('bank-transfer:sepa.add-button')}
        isLoading={isRunning}
        error={error && getPaymentErrorDetails(error, t)}
        onSubmit={submit}
      />
    </FormPage>
  );
};
