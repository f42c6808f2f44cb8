import { skipToken } from '@reduxjs/toolkit/query';

import { api } from '@/app/cache/api';
import { ReservationApiTag } from '@/app/cache/tags';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useInSilence } from '@/app/state/useInSilence';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetLocationByEvseIdentifierQuery } from '@/features/locations/data/record/LocationEndpoints';
import { useGetActiveReservationQuery } from '@/features/locations/data/reservations/ReservationEndpoints';
import { hasActiveReservation } from '@/features/locations/data/reservations/reservationRules';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

const FOLLOWED = [ReservationApiTag.ActiveReservation, ReservationApiTag.ReservationQueueByEvseId];

/** The charger that is kept for the user, or for which they queue. */
export const useReservedCharger = () => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { currentData: reservation } = useGetActiveReservationQuery(undefined, { skip: !isSignedIn });
  const isHeld = hasActiveReservation(reservation);
  const { evseId, evseIdentifier } = reservation ?? {};

  // Without events, the user's turn in the queue could come and pass unheard.
  useInSilence(isHeld, reservation, () => dispatch(api.util.invalidateTags(FOLLOWED)));

  const { currentData: place } = useGetLocationByEvseIdentifierQuery(
    // Operators of a single country have no country to choose.
    isHeld && evseIdentifier ? { evseIdentifier, operatorCountry } : skipToken,
  );
  return { hasActiveReservation: isHeld, evseId, locationId: place?.locations?.[0]?.id };
};
