import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';
import type { MapFilterValues } from '@/backend_client';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { MapRegion } from '@/platform/map/types';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { ClustersService } from '../../data/pins/ClustersService';
import { findPin } from '../../data/pins/loadedPins';
import { boundariesOf, withPositiveWidth } from '../../data/pins/MapArea';
import { isCluster, type PinFeature } from '../../data/pins/PinFeature';
import {
  removeSelectedFavoriteLocation,
  selectArePinsOf,
  selectCurrentFavoritePinLocation,
  selectMapFilters,
  selectPins,
} from '../../data/publicChargingSlice';
import { useLocations } from './useLocations';

const DEBOUNCE_THRESHOLD = 300;

/** The pins and clusters of the region at which the map rests; each rest reads them anew. */
export const useMapPins = (onLoaded: (pins: PinFeature[], region: MapRegion) => void) => {
  const store = useAppStore();
  const { width } = useWindowDimensions();
  const isGroupingEnabled = Boolean(useSettings().features?.pins?.isGroupingEnabled);
  const { fetchPins } = useLocations();
  const pins = useAppSelector(selectPins);
  const [region, setRegion] = useState<MapRegion>();
  const [requests, setRequests] = useState(0);
  const filters = useAppSelector(selectMapFilters);
  const [chosen, setChosen] = useState<{ pin: PinFeature; filters: MapFilterValues }>();
  const alone = chosen?.filters === filters ? chosen.pin : undefined;
  const debounce = useOwnedTimer();
  const shownFavorite = useRef<object>(undefined);
  const isNextUrgent = useRef(false);
  const tell = useStableCallback(onLoaded);

  const load = async (shown: MapRegion) => {
    setChosen(undefined);
    setRequests((count) => count + 1);
    const asked = selectMapFilters(store.getState());
    // Without an answer the last pins stay.
    const answer = await fetchPins(boundariesOf(shown), asked).catch(() => undefined);
    setRequests((count) => count - 1);
    if (answer && asked === selectMapFilters(store.getState())) tell(answer, shown);
  };
  const hasFavorite = () => selectCurrentFavoritePinLocation(store.getState()) !== undefined;
  const handle = (settled: MapRegion) => {
    setRegion(settled);
    const favorite = selectCurrentFavoritePinLocation(store.getState());
    if (!favorite) void load(settled);
    // A rest before the favourite is shown, as that of a map that has just come up, is no arrival at it.
    else if (favorite === shownFavorite.current) store.dispatch(removeSelectedFavoriteLocation());
  };
  const catchUp = () => void (region && !hasFavorite() && load(region));
  useOnForeground(catchUp);
  useOnNetworkBack(catchUp);

  // New filters were tried where pins were last read, if anywhere; the map may stand elsewhere by now.
  const followFilters = useEffectEvent(() => {
    if (region && !hasFavorite() && !selectArePinsOf(store.getState(), boundariesOf(region))) void load(region);
  });
  useEffect(() => {
    // A favourite that has cleared them is chosen by then.
    const timer = setTimeout(() => followFilters());
    return () => clearTimeout(timer);
  }, [filters]);

  const features = useMemo(() => {
    const shown = alone ? [alone] : ClustersService.getClusteredLocations(region, isGroupingEnabled, width);
    // The clusterer knows where the pins are; what events have changed in them, the store knows.
    const current = shown.map((each) => (isCluster(each) ? each : (findPin(pins, each.properties.id) ?? each)));
    // A location that an answer names twice has one marker.
    return [...new Set(current)];
  }, [alone, pins, region, isGroupingEnabled, width]);

  return {
    region,
    features,
    isLoading: requests > 0,
    /** Until the map is moved again. */
    showAlone: (pin: PinFeature) => {
      debounce.cancel();
      shownFavorite.current = selectCurrentFavoritePinLocation(store.getState());
      setChosen({ pin, filters });
    },
    /** The region that a press leads to is read without the wait for more moves. */
    hurry: () => {
      isNextUrgent.current = true;
    },
    /** A camera that stood at the favourite already tells of no arrival, and the user's own move is none. */
    endFavorite: () => {
      if (hasFavorite()) store.dispatch(removeSelectedFavoriteLocation());
    },
    onRegionSettled: (settled: MapRegion) => {
      debounce.start(() => handle(withPositiveWidth(settled)), isNextUrgent.current ? 0 : DEBOUNCE_THRESHOLD);
      isNextUrgent.current = false;
    },
  };
};
