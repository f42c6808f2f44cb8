import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { QuestionModal } from '@/shared/confirm/QuestionModal';

interface Props {
  isVisible: boolean;
  /** The reason in the bank's words. */
  failureReason?: string;
  onDismiss: () => void;
  /** Set when the session has started, and the driver failed to answer the bank's question. */
  isScaFailure?: boolean;
}

/** Tells that the bank did not hold the amount for a session. */
export const PreAuthFailureModal = ({ isVisible, failureReason, onDismiss, isScaFailure }: Props) => {
  const { t } = useTranslation();
  const text = failureReason
    ? t(`session:start.${isScaFailure ? 'sca-' : ''}pre-authorization-failed-with-reason`, {
        // The text around the reason has its own full stop.
        failureReason: failureReason.replace(/\.$/, ''),
      })
    : t('session:start.pre-authorization-failed');
  return (
    <QuestionModal
      type="danger"
      isVisible={isVisible}
      title={t('session:start.pre-authorization-failed-title')}
      texts={[text]}
      onClose={onDismiss}
    >
      <Button leftIcon="x-circle" onPress={onDismiss}>
        {t('common:close')}
      </Button>
    </QuestionModal>
  );
};
