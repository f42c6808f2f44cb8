/*
 * Draws one favourite: the location's title, a row for each of its favourite EVSEs and the
 * distance to the user. Presses on the title and on removal hand the whole location to the parent,
 * and a press on an EVSE hands over ids. The item is memoised with a shallow comparison, so it
 * skips renders only if the parent passes callbacks that keep their identity.
 */
import { memo } from 'react';

import type { EvseId, LocationDetails, LocationId } from '@/backend_client';
import { Icon, ItemsGroup, useTheme } from '@/design_system';
import { EVSEConnectors } from '@/features/locations/components/evse/EVSEConnectors';
import { LocationDistance } from '@/features/locations/components/location/LocationDistance';
import { readPosition } from '@/features/locations/data/distances';
import type { FavoriteLocation } from '@/features/locations/data/favourites/FavoritesService';
import type { Position } from '@/platform/geolocation/types';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { PressArea } from '@/shared/press_area/PressArea';

import { FavoriteLocationTitle } from './FavoriteLocationTitle';

interface Props extends FavoriteLocation {
  userPosition: Position | undefined;
  onLocationPress: (location: LocationDetails) => void;
  onLocationRemove: (location: LocationDetails) => void;
  onEvsePress: (evseId: EvseId, locationId: LocationId) => void;
}

export const FavoriteItem = memo(
  ({ location, evseIds, userPosition, onLocationPress, onLocationRemove, onEvsePress }: Props) => {
    const { theme } = useTheme();
    // The rows follow the order of the location's zones, not that of evseIds: zones with EVSEs 1,
    // 2 and 3 and the ids 3, 1 give rows 1, 3. An id that the location doesn't have is left out,
    // and if none match, the title and the distance remain.
    const evses = location.zones.flatMap((zone) => zone.evses).filter(({ id }) => evseIds.includes(id));
    return (
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        <FavoriteLocationTitle
          location={location}
          onPress={() => onLocationPress(location)}
          onLocationRemove={() => onLocationRemove(location)}
        />
        {evses.map(({ id, label, identifier, maxPower, connectors }) => (
          <PressArea key={id} onPress={() => onEvsePress(id, location.id)}>
            <EVSEConnectors
              {...{ label, maxPower, connectors }}
              evseIdentifier={identifier}
              canStartCharging
              rightIcon={<Icon icon={rtlChevronIcon} style={{ marginEnd: theme.spacingXS }} />}
            />
          </PressArea>
        ))}
        <LocationDistance position={readPosition(location.location)} userPosition={userPosition} />
      </ItemsGroup>
    );
  },
);
