import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Typography } from '@/design_system';

export const ExtendedText = ({ isExtended }: Pick<ChargingSession, 'isExtended'>) => {
  const { t } = useTranslation();
  return isExtended ? <Typography type="bodyBig">{t('session:summary.extended-explanation')}</Typography> : null;
};
