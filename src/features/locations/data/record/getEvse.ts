import type { EvseDetails, LocationZone, LooseNumber } from '@/backend_client';

import { evseMatcher } from './evseMatcher';

/** A location's EVSE by any of its names. What is printed on one counts before the number of another. */
export const getEvse = (
  id: LooseNumber | null | undefined,
  zones: readonly LocationZone[] | null | undefined,
): EvseDetails | undefined => {
  const evses = zones?.flatMap((zone) => zone.evses) ?? [];
  return evses.find((evse) => evseMatcher({ ...evse, id: 0 }, id)) ?? evses.find((evse) => evseMatcher(evse, id));
};
