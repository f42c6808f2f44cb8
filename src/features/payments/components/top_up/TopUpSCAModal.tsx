/*
 * Draws the modal for a payment that the bank wants confirmed, purely from the `sca` object that
 * its caller got from `useTopUpScaModalActions`. The transaction in it decides whether the modal
 * exists, and its flags decide between the two buttons and a loader.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Loader, Typography } from '@/design_system';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

import { QuestionModal } from '@/shared/confirm/QuestionModal';
import { TopUpConfirmationModalTestIds } from '../testIds';
import type { TopUpSca } from './useTopUpScaModalActions';

/** Asks the user to confirm a top-up to their bank, and stays open until the outcome is known. */
export const TopUpSCAModal = ({ sca }: { sca: TopUpSca }) => {
  const { t } = useTranslation();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { scaTransaction, isScaLoading, isCancelScaLoading, handlePayNow, handleCancel } = sca;
  // The hooks stand above this return because React needs them called in the same order on every
  // render.
  if (!scaTransaction) return null;

  const { totalAmount, currencyId, operatorCountry } = scaTransaction;
  // A transaction without a total is shown as 0.
  const amount = formatDualCurrencyPrice({ amount: totalAmount ?? 0, currencyId, operatorCountry });
  // `onClose` is bound to `handleCancel`, so closing the modal counts as turning the payment away,
  // also in the waiting state, which has no cancel button of its own. While one of the two buttons
  // loads, the other is disabled, so paying and cancelling can't be pressed against each other.
  return (
    <QuestionModal
      type="danger"
      title={t('payment-transaction-sca:title')}
      texts={[t('payment-transaction-sca:description'), `${t('payment-transaction-sca:amount-due')} ${amount}`]}
      onClose={handleCancel}
      testID={TopUpConfirmationModalTestIds.Modal}
    >
      {sca.isWaitingForScaResult ? (
        <>
          <Typography type="h2" textAlign="center">
            {t('payment-transaction-sca:waiting-for-3ds-result')}
          </Typography>
          <Loader size="M" style={{ alignSelf: 'center' }} />
        </>
      ) : (
        <>
          <Button leftIcon="check" isLoading={isScaLoading} disabled={isCancelScaLoading} onPress={handlePayNow}>
            {t('payment-transaction-sca:buttons.pay-now')}
          </Button>
          <Button
            type="secondary"
            leftIcon="x"
            disabled={isScaLoading}
            isLoading={isCancelScaLoading}
            onPress={handleCancel}
          >
            {t('payment-transaction-sca:buttons.cancel')}
          </Button>
        </>
      )}
    </QuestionModal>
  );
};
