import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Item } from '@/design_system';
import type { ButtonProps } from '@/design_system/components/button/Button';
import { ReservationTestIds } from '@/features/locations/components/testIds';

interface Props extends Pick<ButtonProps, 'isLoading' | 'onPress'> {
  /** The state of the reservation, beside the button. */
  buttonText: string;
}

export const CancelReservationButton = ({ buttonText, ...button }: Props) => {
  const { t } = useTranslation();
  return (
    <Item
      title={buttonText}
      titleTestID={ReservationTestIds.ReservationTimer}
      rightElement={
        <Button
          size="M"
          leftIcon="x-circle"
          loadingText={t('reservation:canceling')}
          testID={ReservationTestIds.CancelReservationButton}
          {...button}
        >
          {t('reservation:cancel-button')}
        </Button>
      }
    />
  );
};
