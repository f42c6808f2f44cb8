import { skipToken } from '@reduxjs/toolkit/query';

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data';
import { hasActiveReservation, useGetActiveReservationQuery } from '@/features/map/data';
import { useGetLocationByEvseIdentifierQuery } from '@/features/map/data/locations/LocationEndpoints';
import { selectOperatorCountry } from '@/features/operator_country/data';

/** The charger that is kept for the user, or for which they queue. */
export const useReservedCharger = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { currentData: reservation } = useGetActiveReservationQuery(undefined, { skip: !isSignedIn });
  const isHeld = hasActiveReservation(reservation);
  const { evseId, evseIdentifier } = reservation ?? {};
  const { currentData: place } = useGetLocationByEvseIdentifierQuery(
    // Operators of a single country have none to choose.
    isHeld && evseIdentifier ? { evseIdentifier, operatorCountry } : skipToken,
  );
  return { hasActiveReservation: isHeld, evseId, locationId: place?.locations?.[0]?.id };
};
