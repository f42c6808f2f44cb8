import type { ComponentProps, ReactNode } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

import { QuestionModal } from './QuestionModal';

interface Props {
  isVisible: boolean;
  /** The sheet's tint. */
  type?: ComponentProps<typeof QuestionModal>['type'];
  title?: string;
  text?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  /** For what can't be taken back. */
  isDangerous?: boolean;
  isLoading?: boolean;
  /** The no takes a request too, which is under way. */
  isClosing?: boolean;
  /** The yes is under way and can't be taken back. */
  isCancelDisabled?: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /** The sheet's own; its buttons add "-confirm-button" and "-cancel-button". */
  testID?: string;
  children?: ReactNode;
}

/** A question with a yes and a no. */
export const ConfirmModal = ({
  isVisible,
  type,
  title,
  text,
  confirmLabel,
  cancelLabel,
  isDangerous,
  isLoading,
  isClosing,
  isCancelDisabled,
  onConfirm,
  onClose,
  testID,
  children,
}: Props) => {
  const { t } = useTranslation();
  return (
    <QuestionModal {...{ isVisible, type, title, onClose, testID }} texts={[text]}>
      {children}
      <Button
        type={isDangerous ? 'danger' : 'primary'}
        leftIcon="check-circle"
        isLoading={isLoading}
        onPress={onConfirm}
        testID={testID && `${testID}-confirm-button`}
      >
        {confirmLabel ?? t('message:confirm')}
      </Button>
      <Button
        type="secondary"
        leftIcon="x-circle"
        disabled={isCancelDisabled}
        isLoading={isClosing}
        onPress={onClose}
        testID={testID && `${testID}-cancel-button`}
      >
        {cancelLabel ?? t('message:cancel')}
      </Button>
    </QuestionModal>
  );
};
