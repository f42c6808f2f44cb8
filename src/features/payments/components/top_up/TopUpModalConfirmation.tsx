/*
 * Puts the purchase of one package to the user as a question, with buttons that depend on whether
 * there is a payment. With one, the confirm button passes the answers of the consent form through
 * `handleSubmit` to `onConfirmPurchase`, and a second button leads to the payment methods. Without
 * one, the way there takes the place of confirming. The form is the only state held here; payment,
 * loading flag and callbacks come from the caller, who also has to close the modal.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { Term, TopUpPackage } from '@/backend_client';
import { Button } from '@/design_system';
import { TermsConsent } from '@/features/auth/components/terms_consent/TermsConsent';
import { useTermsForm } from '@/features/auth/components/terms_consent/useTermsForm';
import type { TermsFormValues } from '@/features/auth/data/terms/termsForm';

import { QuestionModal } from '@/shared/confirm/QuestionModal';
import { isSelectedPaymentMethodSepa } from '../../data/methods/paymentMethodRules';
import type { TopUpPayment } from '../../data/wallet/getTopUpPaymentMethod';
import { TopUpConfirmationModalTestIds } from '../testIds';
import { LongWaitNotice } from './LongWaitNotice';
import { usePackageAmounts } from './usePackageAmounts';

interface Props {
  selectedTopUpPackage: TopUpPackage;
  /** `undefined` while the user has no way to pay. */
  payment: TopUpPayment | undefined;
  /**
   * Chooses between two wordings of the description and has no effect while `payment` is
   * `undefined`.
   */
  isDefaultPaymentMethod: boolean;
  terms: Term[];
  isLoading: boolean;
  onConfirmPurchase: (answers: TermsFormValues) => Promise<void>;
  onNavigateToPaymentMethods: () => void;
  onClose: () => void;
}

const TestIds = TopUpConfirmationModalTestIds;

/** The confirmation: what a package costs and brings, how it is paid, and the terms of the purchase. */
export const TopUpModalConfirmation = ({
  selectedTopUpPackage,
  payment,
  isDefaultPaymentMethod,
  terms,
  isLoading,
  onConfirmPurchase,
  onNavigateToPaymentMethods,
  onClose,
}: Props) => {
  const { t } = useTranslation();
  const amountsOf = usePackageAmounts();
  const { control, errors, handleSubmit, isSubmitting } = useTermsForm({ terms });
  // A running submit locks the buttons and the consent form even before the caller sets
  // `isLoading`. The notice about a long wait depends on `isLoading` alone.
  const isBusy = isLoading || isSubmitting;
  // The key is put together from the flag: `true` gives `confirm_purchase_default_description`,
  // `false` gives `confirm_purchase_with_payment_method_description`. `amountsOf` fills in `price`
  // and `total`, so a package for 10 with a bonus of 2 reads as 10 paid and 12 received. A payment
  // without a title leaves that place in the sentence empty.
  const description = payment
    ? t(`top-up-package:confirm_purchase_${isDefaultPaymentMethod ? 'default' : 'with_payment_method'}_description`, {
        paymentMethod: payment.paymentMethodTitle ?? '',
        ...amountsOf(selectedTopUpPackage),
      })
    : t('top-up-package:add_payment_method_description');

  return (
    <QuestionModal
      title={t(payment ? 'top-up-package:confirm_purchase_title' : 'top-up-package:manage_payment_title')}
      texts={[
        description,
        isSelectedPaymentMethodSepa(payment?.bankTransferType) && t('bank-transfer:sepa.processing-time-notice'),
      ]}
      onClose={onClose}
      testID={TestIds.Modal}
    >
      <TermsConsent termsList={terms} control={control} errors={errors} isFormLoading={isBusy} />
      {isLoading && <LongWaitNotice />}
      {payment ? (
        <>
          <Button
            leftIcon="check"
            isLoading={isBusy}
            onPress={() => handleSubmit(onConfirmPurchase)()}
            testID={TestIds.ConfirmButton}
          >
            {t('top-up-package:confirm_button')}
          </Button>
          <Button
            type="secondary"
            disabled={isBusy}
            onPress={onNavigateToPaymentMethods}
            testID={TestIds.ChangePaymentMethodButton}
          >
            {t('top-up-package:change_payment_method_button')}
          </Button>
        </>
      ) : (
        <Button
          leftIcon="plus"
          isLoading={isBusy}
          onPress={onNavigateToPaymentMethods}
          testID={TestIds.AddPaymentMethod}
        >
          {t('top-up-package:add_payment_method_button')}
        </Button>
      )}
      <Button type="text" disabled={isBusy} onPress={onClose} testID={TestIds.CancelButton}>
        {t('top-up-package:cancel_button')}
      </Button>
    </QuestionModal>
  );
};
