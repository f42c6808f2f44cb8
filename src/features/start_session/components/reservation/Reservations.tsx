import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseDetails } from '@/backend_client';
import { Alert, Button, Item } from '@/design_system';
import type { useReservation } from '@/features/locations/components/reservation/useReservation';
import { ReservationTestIds, StartSessionTestIds } from '@/features/locations/components/testIds';
import { useGetReservationQueueByEvseIdQuery } from '@/features/map/data';

import {
  getActiveReservationDescription,
  getStartReservationDescription,
  reservationControls,
} from '../../data/screen/reservationRules';
import { useReservationSettings } from './useReservationSettings';

interface Props {
  evse: EvseDetails;
  reservation: ReturnType<typeof useReservation>;
  isStartSessionButtonEnabled: boolean;
  isCrossOperator: boolean;
}

export const Reservations = ({ evse, reservation, isStartSessionButtonEnabled, isCrossOperator }: Props) => {
  const { t } = useTranslation();
  const settings = useReservationSettings(isCrossOperator, evse.operatorId);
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
        <Item
          title={
            reservation.isReservationQueued
              ? `${t('reservation:reservation-queue-message')}*`
              : t('reservation:reservation-message', { remaining: reservation.remainingTime })
          }
          titleTestID={ReservationTestIds.ReservationTimer}
          rightElement={
            <Button
              size="M"
              leftIcon="x-circle"
              isLoading={reservation.isLoadingReservationCanceling}
              loadingText={t('reservation:canceling')}
              onPress={reservation.reservationCancel}
              testID={ReservationTestIds.CancelReservationButton}
            >
              {t('reservation:cancel-button')}
            </Button>
          }
        />
        {reservation.isReservationQueued && held?.periodMinutes ? (
          <Alert type="info" title={getActiveReservationDescription(queue, held.periodMinutes, t)} />
        ) : null}
        {reservation.hasCancelReservationFailed && <Alert type="warning" title={t('reservation:cancel-failure')} />}
      </>
    );
  }

  if (!isOffered) return null;
  const minutes = Number(settings.reservationMinutes);
  return (
    <>
      <Button
        type="secondary"
        leftIcon="timer"
        disabled={!isEnabled}
        isLoading={reservation.isLoadingCreateReservation}
        loadingText={t('reservation:reserving')}
        onPress={() => reservation.reserveEvse(evse.id)}
        testID={StartSessionTestIds.ReserveButton}
      >
        {t('reservation:start-button', { minutes })}
      </Button>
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
