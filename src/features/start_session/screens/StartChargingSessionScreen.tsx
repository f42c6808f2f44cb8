import type { ScreenProps } from '@/app/routes/RouteParameters';
import type { EvseId, LocationId } from '@/backend_client';

import { StartChargingSessionContainer } from '../components/screen/StartChargingSessionContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    StartChargingSession: { locationId: LocationId; evseId: EvseId };
  }
}

/** `key` makes a new screen for another EVSE: nothing chosen or begun for one may start the other. */
export const StartChargingSessionScreen = ({ route: { params } }: ScreenProps<'StartChargingSession'>) => (
  <StartChargingSessionContainer key={`${params.locationId}-${params.evseId}`} {...params} />
);
