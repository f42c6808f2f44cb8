import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Button } from '@/design_system';

import { useIsStopRequested, useStopHomeSession } from './useStopHomeSession';

/** Lets a charger's owner stop the session of anybody who charges there. */
export const ChargerOwnerActionButtons = ({ session }: { session: ChargingSession }) => {
  const { t } = useTranslation();
  return (
    <Button leftIcon="stop-circle" isLoading={useIsStopRequested(session.id)} onPress={useStopHomeSession(session)}>
      {t('personalAssets:action-buttons.stop')}
    </Button>
  );
};
