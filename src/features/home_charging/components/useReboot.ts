import { answerOf } from '@/app/cache/answerOf';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId, ErrorBody } from '@/backend_client';
import { useToast } from '@/design_system';

import { PersonalChargingCacheKeys, usePersonalChargePointRebootMutation } from '../data/PersonalChargingEndpoints';

/** Reboots a charger, one request at a time. All views of this charger share it, other chargers don't. */
export const useReboot = (id: ChargerId | undefined) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request, { isLoading }] = usePersonalChargePointRebootMutation({
    fixedCacheKey: `${PersonalChargingCacheKeys.OnReboot}${id ?? ''}`,
  });
  const reboot = async () => {
    if (id === undefined) return;
    const { status, body } = answerOf((await request(id)).error);
    const { message }: ErrorBody = body;
    if (status) showErrorToast(message || t('common:generic-error.message'));
  };
  return { reboot, isRebooting: isLoading };
};
