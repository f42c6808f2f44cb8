import { answerOf } from '@/app/cache/answerOf';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId, ErrorBody } from '@/backend_client';
import { useToast } from '@/design_system';

import { PersonalChargingCacheKeys, usePersonalChargePointRebootMutation } from '../data';

/** One reboot at a time, seen from every page. */
export const useReboot = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request, { isLoading }] = usePersonalChargePointRebootMutation({
    fixedCacheKey: PersonalChargingCacheKeys.OnReboot,
  });
  const reboot = async (id: ChargerId) => {
    const { status, body } = answerOf((await request(id)).error);
    const { message }: ErrorBody = body;
    if (status) showErrorToast(message || t('common:generic-error.message'));
  };
  return { reboot, isRebooting: isLoading };
};
