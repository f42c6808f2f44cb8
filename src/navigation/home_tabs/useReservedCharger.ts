import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';

import { api } from '@/app/cache/api';
import { ReservationApiTag } from '@/app/cache/tags';
import { APP_STATE_ACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetLocationByEvseIdentifierQuery } from '@/features/locations/data/record/LocationEndpoints';
import { useGetActiveReservationQuery } from '@/features/locations/data/reservations/ReservationEndpoints';
import { hasActiveReservation } from '@/features/locations/data/reservations/reservationRules';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

const SILENCE = 40_000;
const FOLLOWED = [ReservationApiTag.ActiveReservation, ReservationApiTag.ReservationQueueByEvseId];

/** The charger that is kept for the user, or for which they queue. */
export const useReservedCharger = () => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { currentData: reservation } = useGetActiveReservationQuery(undefined, { skip: !isSignedIn });
  const isHeld = hasActiveReservation(reservation);
  const { evseId, evseIdentifier } = reservation ?? {};

  // Not every network lets events through: the user's turn in the queue would come, and their time end, unheard.
  const isFollowed = useCurrentAppState().currentAppState === APP_STATE_ACTIVE && isHeld;
  useEffect(() => {
    if (!isFollowed) return;
    // Any news begins the wait anew.
    const timer = setInterval(() => dispatch(api.util.invalidateTags(FOLLOWED)), SILENCE);
    return () => clearInterval(timer);
  }, [dispatch, isFollowed, reservation]);

  const { currentData: place } = useGetLocationByEvseIdentifierQuery(
    // Operators of a single country have none to choose.
    isHeld && evseIdentifier ? { evseIdentifier, operatorCountry } : skipToken,
  );
  return { hasActiveReservation: isHeld, evseId, locationId: place?.locations?.[0]?.id };
};
