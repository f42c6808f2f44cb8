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

/** What the owner is being asked about one of the shares. The question goes when its share does. */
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
    // By now the owner may have gone on to another member.
    select((present) => (present?.shareId === shareId ? undefined : present));
  };
  return { select, question: { action, share, confirm, isLoading: isLoading && originalArgs?.shareId === shareId } };
};
