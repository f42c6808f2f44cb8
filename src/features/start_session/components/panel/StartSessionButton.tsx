import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import type { ButtonProps } from '@/design_system/components/button/Button';

export const StartSessionButton = ({ label, ...button }: ButtonProps & { label: string }) => {
  const { t } = useTranslation();
  return (
    <Button leftIcon="power" loadingText={t('session:start.button-waiting')} {...button}>
      {label}
    </Button>
  );
};
