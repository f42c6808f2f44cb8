import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, useToast } from '@/design_system';
import { useReservation } from '@/features/locations/components/reservation/useReservation';
import { useNavigate } from '@/features/locations/components/useNavigate';
import { useLazyGetLocationByEvseIdentifierQuery } from '@/features/locations/data/record/LocationEndpoints';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { PressArea } from '@/shared/press_area/PressArea';
import { useVisit } from '@/shared/visit/useVisit';

export const ActiveReservationAlert = () => {
  const { t } = useTranslation();
  const { act } = useVisit();
  const { showErrorToast } = useToast();
  const { activeReservation, hasActiveReservation, remainingTime } = useReservation();
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const [lookUp] = useLazyGetLocationByEvseIdentifierQuery();
  const { navigateToStartChargingSession } = useNavigate();
  const { evseId, evseIdentifier = '', reservedAt } = activeReservation ?? {};
  if (!hasActiveReservation) return null;

  const open = () =>
    act(async (visit) => {
      const location = (await lookUp({ evseIdentifier, operatorCountry }, true)).data?.locations?.[0];
      if (!visit.isHere()) return;
      if (location && evseId) navigateToStartChargingSession(location.id, evseId);
      else showErrorToast(t('common:generic-error.message'));
    });
  return (
    <PressArea onPress={open}>
      <Alert
        type="info"
        // The countdown changes each second: a screen reader isn't to read it out each time.
        accessibilityRole="none"
        title={
          reservedAt
            ? t('reservation:reservation-message', { remaining: remainingTime })
            : t('reservation:reservation-queue-message')
        }
      />
    </PressArea>
  );
};
