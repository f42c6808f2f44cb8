import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseId, LocationDetails, LocationId } from '@/backend_client';
import { Button, ButtonIcon, Icon, ItemsGroup, useTheme } from '@/design_system';
import { EVSEConnectors } from '@/features/locations/components/evse/EVSEConnectors';
import { LocationDistance } from '@/features/locations/components/location/LocationDistance';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';
import { readPosition } from '@/features/locations/data';
import type { Position } from '@/platform/geolocation/types';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { PressArea } from '@/shared/press_area/PressArea';

import type { FavoriteLocation } from './useFavorites';

interface Props extends FavoriteLocation {
  userPosition: Position | undefined;
  onLocationPress: (location: LocationDetails) => void;
  onLocationRemove: (location: LocationDetails) => void;
  onEvsePress: (evseId: EvseId, locationId: LocationId) => void;
}

export const FavoriteItem = ({
  location,
  evses,
  userPosition,
  onLocationPress,
  onLocationRemove,
  onEvsePress,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [showsRemove, setShowsRemove] = useState(false);
  const remove = () => {
    setShowsRemove(false);
    onLocationRemove(location);
  };
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <View style={{ flexDirection: 'row', alignItems: 'center', backgroundColor: theme.color1 }}>
        <LocationTitle
          location={location}
          sharpBorder
          onPress={() => (showsRemove ? setShowsRemove(false) : onLocationPress(location))}
          style={{ flex: 1, marginBottom: 0 }}
        />
        {showsRemove && (
          <View>
            <Button type="secondary" size="M" onPress={remove}>
              {t('favorites:remove-button')}
            </Button>
          </View>
        )}
        <ButtonIcon
          plain
          size="L"
          icon="dots-three-vertical"
          accessibilityLabel={`${t('filters:more-options')}: ${location.name}`}
          aria-expanded={showsRemove}
          onPress={() => setShowsRemove(!showsRemove)}
        />
      </View>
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
};
