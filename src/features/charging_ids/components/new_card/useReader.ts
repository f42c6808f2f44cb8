import { skipToken } from '@reduxjs/toolkit/query';

import type { EvseId, LocationId } from '@/backend_client';
import { useGetPersonalEvseByEvseIdentifierQuery } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';

import { canReadCards } from '../../data/canReadCards';

export type CardReader =
  | { isPersonal: false; locationId: LocationId; evseId: EvseId }
  | { isPersonal: true; personalIdentifier: string };

/** The EVSE that is to read a card, at home or in public. */
export const useReader = (reader: CardReader) => {
  const home = useGetPersonalEvseByEvseIdentifierQuery(reader.isPersonal ? reader.personalIdentifier : skipToken);
  const place = useLocationDetails(reader.isPersonal ? undefined : reader.locationId);
  if (reader.isPersonal) {
    return {
      identifier: home.currentData?.identifier,
      isLoading: home.isFetching && !home.currentData,
      retry: () => void home.refetch(),
    };
  }
  const location = place.locationDetails;
  const evse = location?.zones?.flatMap(({ evses }) => evses).find(({ id }) => id === reader.evseId);
  return {
    location,
    identifier: evse?.identifier,
    isRoaming: evse && !canReadCards(evse),
    isLoading: place.isLoadingLocationDetails,
    // Once the location is known, there is nothing to read again.
    retry: location ? undefined : place.fetchLocation,
  };
};
