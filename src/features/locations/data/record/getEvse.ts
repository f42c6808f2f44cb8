import type { EvseDetails, LocationZone, LooseNumber } from '@/backend_client';

import { evseMatcher } from './evseMatcher';

/** Finds an EVSE by any of its ids. A code printed on one may be the internal id of another: the code wins. */
export const getEvse = (
  id: LooseNumber | null | undefined,
  zones: readonly LocationZone[] | null | undefined,
): EvseDetails | undefined => {
  const evses = zones?.flatMap((zone) => zone.evses) ?? [];
  return evses.find((evse) => evseMatcher({ ...evse, id: 0 }, id)) ?? evses.find((evse) => evseMatcher(evse, id));
};
