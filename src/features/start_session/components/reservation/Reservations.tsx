import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseDetails } from '@/backend_client';
import { Alert } from '@/design_system';
import type { useReservation } from '@/features/locations/components/reservation/useReservation';
import { ReservationTestIds } from '@/features/locations/components/testIds';
import { useGetReservationQueueByEvseIdQuery } from '@/features/locations/data/reservations/ReservationEndpoints';

import {
  getActiveReservationDescription,
  getStartReservationDescription,
  reservationControls,
} from '../../data/screen/reservationControls';
import { CancelReservationButton } from './CancelReservationButton';
import { ReservationButton } from './ReservationButton';
import { useReservationSettings } from './useReservationSettings';

interface Props {
  evse: EvseDetails;
  reservation: ReturnType<typeof useReservation>;
  isStartSessionButtonEnabled: boolean;
  /** The operator of the EVSE, if that is another than the user's. */
  hostId: number | undefined;
}

export const Reservations = ({ evse, reservation, isStartSessionButtonEnabled, hostId }: Props) => {
  const { t } = useTranslation();
  const settings = useReservationSettings(hostId);
  const held = reservation.hasActiveReservation ? reservation.activeReservation : undefined;
  const { isReservedHere, isOffered, isEnabled, hasQueueNotice } = reservationControls({
    ...settings,
    evse,
    reservedEvseId: held?.evseId,
    isRestricted: Boolean(reservation.reservationRestriction),
    canStart: isStartSessionButtonEnabled,
  });
  const { currentData: queue, refetch } = useGetReservationQueueByEvseIdQuery(evse.id);
  const readQueue = useEffectEvent((_isReservedHere: boolean) => void refetch());
  useEffect(() => readQueue(isReservedHere), [isReservedHere]);

  if (isReservedHere && !reservation.isLoadingCreateReservation) {
    return (
      <>
        <CancelReservationButton
          buttonText={
            reservation.isReservationQueued
              ? `${t('reservation:reservation-queue-message')}*`
              : t('reservation:reservation-message', { remaining: reservation.remainingTime })
          }
          isLoading={reservation.isLoadingReservationCanceling}
          onPress={reservation.reservationCancel}
        />
        {reservation.isReservationQueued && held?.periodMinutes ? (
          <Alert
            type="info"
            title={getActiveReservationDescription(queue, held.periodMinutes, t)}
            testID={ReservationTestIds.ReservationStatus}
          />
        ) : null}
        {reservation.hasCancelReservationFailed && <Alert type="warning" title={t('reservation:cancel-failure')} />}
      </>
    );
  }

  if (!isOffered) return null;
  const minutes = Number(settings.reservationMinutes);
  return (
    <>
      <ReservationButton
        reservationMinutes={minutes}
        disabled={!isEnabled}
        isLoading={reservation.isLoadingCreateReservation}
        onPress={() => reservation.reserveEvse(evse.id)}
      />
      {hasQueueNotice && (
        <Alert
          type="info"
          title={getStartReservationDescription(queue?.reservationsCount, minutes, t)}
          testID={ReservationTestIds.ReservationWaitAlert}
        />
      )}
    </>
  );
};
