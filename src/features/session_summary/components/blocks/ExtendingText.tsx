import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Typography } from '@/design_system';

export const ExtendingText = ({ isExtending }: Pick<ChargingSession, 'isExtending'>) => {
  const { t } = useTranslation();
  return isExtending ? <Typography type="bodyBig">{t('session:summary.extending-explanation')}</Typography> : null;
};
