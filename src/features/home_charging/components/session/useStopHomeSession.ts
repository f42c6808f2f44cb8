import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { useToast } from '@/design_system';

import { PersonalChargingCacheKeys, useEndPersonalSessionMutation } from '../../data';

const useStopMutation = () => useEndPersonalSessionMutation({ fixedCacheKey: PersonalChargingCacheKeys.StopSession });

/** One stop is known to all chargers, from its request until it fails or its button goes. */
export const useIsStopRequested = (): boolean => !useStopMutation()[1].isUninitialized;

export const useStopHomeSession = ({ id }: ChargingSession) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request, { reset }] = useStopMutation();
  const forget = useEffectEvent(reset);
  useEffect(() => () => forget(), []);
  return async () => {
    if (!(await request(id)).error) return;
    reset();
    showErrorToast(t('session:running.failure'));
  };
};
