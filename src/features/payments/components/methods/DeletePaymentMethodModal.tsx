/*
 * Asks before a payment method is removed and shows the method in question inside the dialog. It
 * deletes nothing itself: `onDeleteConfirm` leaves that to the caller.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentMethod } from '@/backend_client';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import { formatPaymentMethodTitle } from '../../data/methods/paymentMethodRules';
import { PaymentMethodsContainerTestID } from '../testIds';
import { FramedMethod } from './FramedMethod';

interface Props {
  paymentMethod: PaymentMethod;
  remainingCardsCount: number;
  onDeleteConfirm: () => void;
  onClose: () => void;
}

/**
 * Keeps no state of its own, so the caller must supply the method for as long as the dialog is
 * mounted.
 */
export const DeletePaymentMethodModal = ({ paymentMethod, remainingCardsCount, onDeleteConfirm, onClose }: Props) => {
  const { t } = useTranslation();
  // `isVisible` is fixed, so the dialog is shown by mounting it and hidden by unmounting it.
  // Confirming doesn't call `onClose` here.
  return (
    <ConfirmModal
      isVisible
      isDangerous
      title={t('payment_methods:remove_title')}
      text={
        remainingCardsCount === 1
          ? t('payment_methods:remove_prompt', { paymentName: formatPaymentMethodTitle(paymentMethod) })
          : t('payment_methods:remove_prompt_single_card')
      }
      confirmLabel={t('payment_methods:remove_prompt_confirm')}
      cancelLabel={t('payment_methods:remove_prompt_cancel')}
      onConfirm={onDeleteConfirm}
      onClose={onClose}
      testID={PaymentMethodsContainerTestID.DELETE_CONFIRMATION_MODAL}
    >
      <FramedMethod method={paymentMethod} />
    </ConfirmModal>
  );
};
