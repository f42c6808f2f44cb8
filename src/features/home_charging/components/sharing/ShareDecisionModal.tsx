import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId, PersonalChargePointShare } from '@/backend_client';
import { useToast } from '@/design_system';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import { useCreatePersonalChargePointShareAcceptMutation, useDeletePersonalChargePointShareMutation } from '../../data';

export type ShareDecision = 'accept' | 'remove';

interface Props {
  chargePointId: ChargerId;
  share: PersonalChargePointShare;
  decision: ShareDecision;
  onClose: () => void;
}

/** Asks the owner before a request is accepted or declined, or a member removed. */
export const ShareDecisionModal = ({ chargePointId, share, decision, onClose }: Props) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const acceptance = useCreatePersonalChargePointShareAcceptMutation();
  const removal = useDeletePersonalChargePointShareMutation();
  const isAccepting = decision === 'accept';
  const [request, { isLoading }] = isAccepting ? acceptance : removal;
  const matter = isAccepting ? 'accept-request-modal' : 'remove-access-modal';
  const removing = share.isPending ? 'remove-request-modal' : 'remove-access-modal';
  const wording = isAccepting ? matter : removing;

  const confirm = async () => {
    const { error } = await request({ chargePointId, shareId: share.id });
    if (error) showErrorToast(t(`personalAssets:sharing.${matter}.failed`));
    onClose();
  };
  return (
    <ConfirmModal
      isVisible
      title={t(`personalAssets:sharing.${wording}.title`)}
      text={t(`personalAssets:sharing.${matter}.description`, { memberName: share.userName })}
      confirmLabel={t(
        isAccepting
          ? 'personalAssets:sharing.accept-request-modal.accept-button'
          : `personalAssets:sharing.${removing}.remove-button`,
      )}
      cancelLabel={t(`personalAssets:sharing.${wording}.cancel-button`)}
      isLoading={isLoading}
      onConfirm={confirm}
      onClose={onClose}
    />
  );
};
