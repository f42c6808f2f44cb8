import type { RefObject } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';
import { useAppSelector } from '@/app/state/hooks';
import { TopBar, useTheme } from '@/design_system';
import { placesApiKey } from '@/features/places/data/MapPlacesEndpoints';
import { MenuButton } from '@/shared/headers/MenuButton';
import { MapDrawerHeaderTestIds } from '@/shared/screen_container/testIds';

import { hasAnyFilterEnabled } from '../../data/hasAnyFilterEnabled';
import { isNotEmpty } from '../../data/isNotEmpty';
import { useGetFiltersQuery } from '../../data/MapEndpoints';
import { selectMapFilters } from '../../data/publicChargingSlice';
import { FilterButton } from './FilterButton';
import { MapSearch } from './MapSearch';

interface Props {
  /** The filter drawer of the map. */
  rightDrawerRef?: RefObject<Pick<LeftDrawer, 'openDrawer'> | null>;
  onPlaceChosen?: () => void;
}

/** The header of the map: the menu, the search for a place and the filters. */
export const MapDrawerHeader = ({ rightDrawerRef, onPlaceChosen }: Props) => {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const { data: offered } = useGetFiltersQuery();
  const isFiltering = isNotEmpty(useAppSelector(selectMapFilters));
  return (
    <View style={{ backgroundColor: theme.color1, paddingTop: top }}>
      <TopBar
        filled
        leftElement={rightDrawerRef && <MenuButton testID={MapDrawerHeaderTestIds.OpenHomeDrawerButton} />}
        mainElement={placesApiKey ? <MapSearch onPlaceChosen={onPlaceChosen} /> : undefined}
        rightElement={
          hasAnyFilterEnabled(offered) && (
            <FilterButton isFiltering={isFiltering} onPress={() => rightDrawerRef?.current?.openDrawer()} />
          )
        }
      />
    </View>
  );
};
