import type { RefObject } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';
import { useAppSelector } from '@/app/state/hooks';
import type { MapFiltersConfiguration, MapFilterValues } from '@/backend_client';
import { TopBar, useTheme } from '@/design_system';
import { selectUserTheme } from '@/features/account/data/settingsSlice';

import { MapDrawerHeaderTestIds } from '../screen_container/testIds';
import { FilterButton } from './FilterButton';
import { hasAnyFilterEnabled } from './hasAnyFilterEnabled';
import { MapSearch } from './MapSearch';
import { MenuButton } from './MenuButton';

interface Props {
  /** The filter drawer of the map. */
  rightDrawerRef?: RefObject<Pick<LeftDrawer, 'openDrawer'> | null>;
  /** The filters that the operator offers. */
  filters?: MapFiltersConfiguration;
  /** What the user filters by. */
  filterValues?: MapFilterValues;
}

/** The header of the map: the menu, the search for a place and the filters. */
export const MapDrawerHeader = ({ rightDrawerRef, filters, filterValues = {} }: Props) => {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const isDark = useAppSelector(selectUserTheme) === 'DARK';
  return (
    <View style={{ backgroundColor: theme.color1, paddingTop: top }}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <TopBar
        filled
        leftElement={rightDrawerRef && <MenuButton testID={MapDrawerHeaderTestIds.OpenHomeDrawerButton} />}
        mainElement={<MapSearch />}
        rightElement={
          hasAnyFilterEnabled(filters) && (
            <FilterButton
              isFiltering={Object.keys(filterValues).length > 0}
              onPress={() => rightDrawerRef?.current?.openDrawer()}
            />
          )
        }
      />
    </View>
  );
};
