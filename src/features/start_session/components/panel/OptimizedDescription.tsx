import { useTranslation } from '@/app/localisation/useTranslation';
import { Typography } from '@/design_system';

export const OptimizedDescription = ({ label }: { label: string }) => {
  const { t } = useTranslation();
  return (
    <>
      <Typography type="bodySmall">{t('session:start.pricing.dynamic-optimised.description', { label })}</Typography>
      <Typography type="bodySmall">{t('session:start.pricing.dynamic-optimised.boost-description')}</Typography>
    </>
  );
};
