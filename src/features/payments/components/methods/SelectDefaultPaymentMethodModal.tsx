/*
 * Asks for a new default before the old one is deleted. Among several candidates the user picks a
 * box, and the pick is kept in local state; a single candidate is shown in a frame and counts as
 * chosen at once. Confirming only hands the id to the parent, which runs the requests.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentMethod } from '@/backend_client';
import { Button } from '@/design_system';

import { lastDigitsOf } from '../../data/methods/deletionRules';
import { QuestionModal } from '@/shared/confirm/QuestionModal';
import { SelectDefaultPaymentMethodModalTestIds } from '../testIds';
import { FramedMethod } from './FramedMethod';
import { MethodBox } from './MethodBox';

interface Props {
  /**
   * The parent passes only valid methods here, without the one to delete and those refused before,
   * and opens the modal only if some are left.
   */
  paymentMethods: PaymentMethod[];
  cardToDelete: PaymentMethod;
  /**
   * True once a pick has been refused during this deletion. It affects the wording alone.
   */
  isRetryAfterFailure: boolean;
  onConfirm: (id: PaymentMethod['id']) => void;
  onCancel: () => void;
}

const TestIds = SelectDefaultPaymentMethodModalTestIds;

/** Asks which method is to replace the default one, which is being deleted. */
export const SelectDefaultPaymentMethodModal = ({
  paymentMethods,
  cardToDelete,
  isRetryAfterFailure,
  onConfirm,
  onCancel,
}: Props) => {
  const { t } = useTranslation();
  // Stays undefined until a box is pressed, which keeps the confirm button disabled.
  const [pickedId, setPickedId] = useState<PaymentMethod['id']>();
  const only = paymentMethods.length === 1 ? paymentMethods[0] : undefined;
  // If method 7 is the only candidate, this is 7 without any press. With 7 and 9 it is undefined
  // until one of them is picked.
  const chosenId = only?.id ?? pickedId;
  // Asks for a mere confirmation only when a refusal has left one candidate: of B and C, B failed
  // and C remains. The message names the last digits of the method to delete, not of the
  // candidate.
  const wording = only && isRetryAfterFailure ? 'confirm_single_remaining_card' : 'select_new_default';

  return (
    <QuestionModal
      title={t(`payment_methods:${wording}_title`)}
      titleTestID={TestIds.TITLE}
      texts={[t(`payment_methods:${wording}_message`, { last4: lastDigitsOf(cardToDelete) })]}
      onClose={onCancel}
      testID={TestIds.MODAL}
    >
      {only ? (
        <FramedMethod method={only} />
      ) : (
        paymentMethods.map((method) => (
          <MethodBox
            key={method.id}
            method={method}
            checked={method.id === chosenId}
            onPress={() => setPickedId(method.id)}
            testID={`${TestIds.RADIO_BUTTON_PREFIX}${method.id}`}
          />
        ))
      )}
      <Button
        type={chosenId === undefined ? 'primary' : 'danger'}
        leftIcon="check-circle"
        disabled={chosenId === undefined}
        onPress={() => chosenId !== undefined && onConfirm(chosenId)}
        testID={TestIds.CONFIRM_BUTTON}
      >
        {t('payment_methods:select_new_default_confirm')}
      </Button>
      <Button type="secondary" leftIcon="x-circle" onPress={onCancel} testID={TestIds.CANCEL_BUTTON}>
        {t('payment_methods:remove_prompt_cancel')}
      </Button>
    </QuestionModal>
  );
};
