/*
 * Asks the owner to confirm a member's request for access, by filling the shared ConfirmModal with
 * the texts for it.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

interface Props {
  isVisible: boolean;
  isLoading: boolean;
  memberName: string;
  onClose: () => void;
  onAcceptConfirm: () => void;
}

/**
 * What is left in modal is isVisible, isLoading and onClose. They reach ConfirmModal under these
 * names, so they must match its props.
 */
export const PersonalChargingAcceptRequestModal = ({ memberName, onAcceptConfirm, ...modal }: Props) => {
  const { t } = useTranslation();
  return (
    <ConfirmModal
      {...modal}
      title={t('personalAssets:sharing.accept-request-modal.title')}
      text={t('personalAssets:sharing.accept-request-modal.description', { memberName })}
      confirmLabel={t('personalAssets:sharing.accept-request-modal.accept-button')}
      cancelLabel={t('personalAssets:sharing.accept-request-modal.cancel-button')}
      onConfirm={onAcceptConfirm}
    />
  );
};
