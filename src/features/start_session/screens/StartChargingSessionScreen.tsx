import type { ComponentProps } from 'react';

import { StartChargingSessionContainer } from '../components/screen/StartChargingSessionContainer';

/** `key` makes a new screen for another EVSE: nothing chosen or begun for one may start the other. */
const StartChargingSessionScreen = (props: ComponentProps<typeof StartChargingSessionContainer>) => (
  <StartChargingSessionContainer key={`${props.locationId}-${props.evseId}`} {...props} />
);
export default StartChargingSessionScreen;
