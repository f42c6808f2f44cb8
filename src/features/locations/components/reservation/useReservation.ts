import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { type EvseId, ReservationStatus } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { showAlert } from '@/platform/dialogs/showAlert';
import { useCountdown } from '@/shared/countdown/useCountdown';

import {
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useGetReservationRestrictionQuery,
} from '../../data/reservations/ReservationEndpoints';
import {
  getReservationSeconds,
  hasActiveReservation,
  isReservationQueued,
} from '../../data/reservations/reservationRules';
import { useActiveReservation } from './useActiveReservation';

/** The user's reservation with its countdown; with `evseId`, also whether that EVSE can be reserved. */
export const useReservation = (evseId?: EvseId) => {
  const { t } = useTranslation();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const reservation = useActiveReservation();
  const restriction = useGetReservationRestrictionQuery((isSignedIn && (evseId ?? reservation?.evseId)) || skipToken);
  const [create, creating] = useCreateReservationMutation();
  const [cancel, cancelling] = useDeleteReservationMutation();

  const { startCountdown, stopCountdown, remainingTime, unformattedTime } = useCountdown();
  useEffect(() => {
    if (reservation?.status !== ReservationStatus.Active) return;
    startCountdown(getReservationSeconds(reservation));
    return stopCountdown;
  }, [reservation, startCountdown, stopCountdown]);

  const reserveEvse = (id: EvseId) => {
    if (!hasActiveReservation(reservation)) return void create(id);
    showAlert(t('reservation:cancel-first-title'), t('reservation:cancel-first-message'), [
      { text: t('reservation:cancel-first-ok-btn'), style: 'destructive', onPress: () => void create(id) },
      { text: t('reservation:cancel-first-dismiss-btn'), style: 'cancel' },
    ]);
  };

  return {
    activeReservation: reservation,
    hasActiveReservation: hasActiveReservation(reservation),
    isReservationQueued: isReservationQueued(reservation),
    hasRemainingSeconds: unformattedTime > 0,
    remainingTime,
    reservationRestriction: restriction.currentData,
    refetchRestriction: () => void (restriction.isUninitialized || restriction.refetch()),
    reserveEvse,
    resetReserveEvse: creating.reset,
    isLoadingCreateReservation: creating.isLoading,
    reservationCancel: () => void (reservation?.id && cancel(reservation.id)),
    isLoadingReservationCanceling: cancelling.isLoading,
    // A failure counts only for its own reservation: the user may hold another by now.
    hasCancelReservationFailed: cancelling.isError && cancelling.originalArgs === reservation?.id,
  };
};
