import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import type { ButtonProps } from '@/design_system/components/button/Button';
import { StartSessionTestIds } from '@/features/locations/components/testIds';

interface Props extends Pick<ButtonProps, 'isLoading' | 'disabled' | 'onPress'> {
  reservationMinutes: number;
}

export const ReservationButton = ({ reservationMinutes: minutes, ...button }: Props) => {
  const { t } = useTranslation();
  return (
    <Button
      type="secondary"
      leftIcon="timer"
      loadingText={t('reservation:reserving')}
      testID={StartSessionTestIds.ReserveButton}
      {...button}
    >
      {t('reservation:start-button', { minutes })}
    </Button>
  );
};
