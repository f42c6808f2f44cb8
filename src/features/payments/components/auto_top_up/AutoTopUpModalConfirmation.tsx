/*
 * Asks the user to agree to the automatic top-up, with a text that depends on whether the package
 * is bought now or later. It keeps no state: the caller decides when it is shown, and both buttons
 * only report back.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { TopUpPackage, TopUpStatus } from '@/backend_client';
import { Button } from '@/design_system';

import { QuestionModal } from '@/shared/confirm/QuestionModal';
import { AutoTopUpConfirmationModalTestIds } from '../testIds';
import { LongWaitNotice } from '../top_up/LongWaitNotice';
import { usePackageAmounts } from '../top_up/usePackageAmounts';

interface Props {
  selectedAutoTopUpPackage: TopUpPackage;
  /**
   * The balance at which the backend buys the package. It may be missing.
   */
  autoTopUpTriggerAmount: TopUpStatus['autoTopUpThreshHold'];
  /** Set when the balance is already too low: the package is then bought at once. */
  hasInsufficientBalance: boolean;
  paymentMethodName: string | undefined;
  isLoading: boolean;
  onConfirmPurchase: () => void;
  onClose: () => void;
}

const TestIds = AutoTopUpConfirmationModalTestIds;

/** The confirmation: what will be charged, and when. */
export const AutoTopUpModalConfirmation = ({
  selectedAutoTopUpPackage: chosen,
  autoTopUpTriggerAmount,
  hasInsufficientBalance,
  paymentMethodName,
  isLoading,
  onConfirmPurchase,
  onClose,
}: Props) => {
  const { t } = useTranslation();
  const amountsOf = usePackageAmounts();
  const when = hasInsufficientBalance ? 'right_away' : 'delayed';
  // The threshold is formatted as if it were the package's price, which gives it the package's
  // currency and number format. A threshold of 5 becomes the price 5; a missing one turns into NaN
  // and then 0.
  const description = t(`top-up-package:confirm_auto_top_up_${when}_purchase_description`, {
    ...amountsOf(chosen),
    autoTopUpTriggerAmount: amountsOf({ ...chosen, price: Number(autoTopUpTriggerAmount) || 0 }).price,
    paymentMethod: paymentMethodName ?? '',
  });

  // The notice of a long wait appears only for a purchase made at once.
  return (
    <QuestionModal
      title={t('top-up-package:confirm_auto_top_up_purchase_title')}
      texts={[description]}
      onClose={onClose}
      testID={TestIds.Modal}
    >
      {isLoading && hasInsufficientBalance && <LongWaitNotice />}
      <Button leftIcon="check" isLoading={isLoading} onPress={onConfirmPurchase} testID={TestIds.BuyButton}>
        {t('top-up-package:confirm_auto_top_up_button')}
      </Button>
      <Button type="secondary" leftIcon="x" disabled={isLoading} onPress={onClose} testID={TestIds.CancelButton}>
        {t('top-up-package:cancel_button')}
      </Button>
    </QuestionModal>
  );
};
