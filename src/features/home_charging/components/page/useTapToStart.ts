import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePointEvse } from '@/backend_client';
import { useToast } from '@/design_system';
import { toSessionStartError } from '@/features/active_session/data';
import { useStartSessionErrors } from '@/features/start_session/data';

import { isStartAwaited, useStartPersonalSessionMutation } from '../../data';
import { getStartSessionSmartChargingPayload } from '../../data/page/statusTile';

/** Starts a home session, and waits for it for as long as it may still come. */
export const useTapToStart = (evse: PersonalChargePointEvse | undefined) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request, { isLoading, error }] = useStartPersonalSessionMutation();
  const refusal = error && toSessionStartError(error);
  // Of no answer at all it would say that the payment method is to blame.
  const explained = useStartSessionErrors(refusal?.status ? refusal : undefined);

  const tell = useEffectEvent(() => showErrorToast(explained?.errorMessage ?? t('common:generic-error.message')));
  useEffect(() => {
    if (error) tell();
  }, [error]);

  return {
    start: () =>
      evse && void request({ evseId: evse.id, smartCharging: getStartSessionSmartChargingPayload(evse.tariff?.type) }),
    isStarting: isLoading || isStartAwaited(evse),
  };
};
