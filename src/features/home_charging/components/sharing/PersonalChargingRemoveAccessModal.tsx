/*
 * Asks the owner to confirm that a member loses access or that a request is declined. Both cases
 * end in the same callback, and only the wording tells them apart.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

interface Props {
  isVisible: boolean;
  isLoading: boolean;
  memberName: string;
  /** Set when a request is declined, not a member removed. */
  isPending: boolean;
  onClose: () => void;
  onDeleteConfirm: () => void;
}

export const PersonalChargingRemoveAccessModal = ({ memberName, isPending, onDeleteConfirm, ...modal }: Props) => {
  const { t } = useTranslation();
  // Becomes part of the translation keys: a pending request takes its title from
  // personalAssets:sharing.remove-request-modal.title, and its button labels from the same group.
  const wording = isPending ? 'remove-request-modal' : 'remove-access-modal';
  return (
    <ConfirmModal
      {...modal}
      title={t(`personalAssets:sharing.${wording}.title`)}
      text={t('personalAssets:sharing.remove-access-modal.description', { memberName })}
      confirmLabel={t(`personalAssets:sharing.${wording}.remove-button`)}
      cancelLabel={t(`personalAssets:sharing.${wording}.cancel-button`)}
      onConfirm={onDeleteConfirm}
    />
  );
};
