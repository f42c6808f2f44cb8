import type { ConnectorTypeEnum, ElectricityTypeEnum, EvseDetails, LocationDetails } from '@/backend_client';
import { isBetween, type LocalTime } from './localTime';

/** The filters as the app sends them. A missing one doesn't filter. */
export interface Filters {
  plug_type?: ConnectorTypeEnum[];
  current_type?: ElectricityTypeEnum;
  min_power?: number;
  free_only?: boolean;
  cable_only?: boolean;
  networks?: boolean;
  openOnly?: boolean;
}

const isOpen = ({ workingHours }: LocationDetails, { weekday, time }: LocalTime): boolean => {
  const hours = Object.entries(workingHours ?? {}).find(([day]) => day.toUpperCase() === weekday)?.[1];
  return !hours || hours.some(({ start, end }) => isBetween(time, start, end));
};

/** Fast chargers have a cable of their own. */
const hasCable = (evse: EvseDetails): boolean => evse.currentType === 'dc';

/** A location passes when one of its EVSEs passes all filters about chargers. */
export const passesFilters = (location: LocationDetails, filters: Filters, now: LocalTime): boolean => {
  const evses = location.zones.flatMap((zone) => zone.evses);
  if (filters.openOnly && !isOpen(location, now)) return false;
  if (filters.networks === false && !evses.some(({ roamingEvseId }) => roamingEvseId === null)) return false;
  return evses.some(
    (evse) =>
      (!filters.plug_type?.length || evse.connectors.some(({ icon }) => icon && filters.plug_type?.includes(icon))) &&
      (!filters.current_type || evse.currentType === filters.current_type) &&
      evse.maxPower >= (filters.min_power ?? 0) * 1000 &&
      (!filters.free_only || evse.isAvailable) &&
      (!filters.cable_only || hasCable(evse)),
  );
};
