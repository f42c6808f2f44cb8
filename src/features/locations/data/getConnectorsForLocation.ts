import type { EvseConnector, EvseDetails, LocationDetails } from '@/backend_client';

import { isEvseFree } from './evseRules';

interface Entry {
  connector: EvseConnector;
  evse: EvseDetails;
  isEvseAvailable: boolean;
}

/** One connector for each kind of plug, at a free EVSE where there is one. */
export const getConnectorsForLocation = (location: LocationDetails | undefined, limit: number): Entry[] => {
  const byIcon = new Map<string, Entry>();
  for (const evse of location?.zones.flatMap((zone) => zone.evses) ?? []) {
    const isEvseAvailable = isEvseFree(evse);
    for (const connector of evse.connectors) {
      if (!connector.icon) continue;
      const kept = byIcon.get(connector.icon);
      if (!kept || (isEvseAvailable && !kept.isEvseAvailable))
        byIcon.set(connector.icon, { connector, evse, isEvseAvailable });
    }
  }
  return [...byIcon.values()].slice(0, limit);
};
