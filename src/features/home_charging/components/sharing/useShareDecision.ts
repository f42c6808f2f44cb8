import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId, PersonalChargePointShare } from '@/backend_client';
import { useToast } from '@/design_system';

import {
  useCreatePersonalChargePointShareAcceptMutation,
  useDeletePersonalChargePointShareMutation,
} from '../../data/PersonalChargingEndpoints';

const FAILURES = {
  accept: 'personalAssets:sharing.accept-request-modal.failed',
  remove: 'personalAssets:sharing.remove-access-modal.failed',
} as const;

interface Selection {
  shareId: PersonalChargePointShare['id'];
  action: keyof typeof FAILURES;
}

/** The open question about one of the shares. It closes when that share disappears. */
export const useShareDecision = (chargePointId: ChargerId, shares: PersonalChargePointShare[] | undefined) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [selection, select] = useState<Selection>();
  const mutations = {
    accept: useCreatePersonalChargePointShareAcceptMutation(),
    remove: useDeletePersonalChargePointShareMutation(),
  };
  const share = shares?.find(({ id }) => id === selection?.shareId);
  if (!selection || !share) return { select };

  const { action, shareId } = selection;
  const [request, { isLoading, originalArgs }] = mutations[action];
  const confirm = async () => {
    const { error } = await request({ chargePointId, shareId });
    if (error) showErrorToast(t(FAILURES[action]));
    // Closes only its own question: the owner may have gone on to another member.
    select((present) => (present?.shareId === shareId ? undefined : present));
  };
  return { select, question: { action, share, confirm, isLoading: isLoading && originalArgs?.shareId === shareId } };
};
