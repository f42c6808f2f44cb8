import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';
import { useTryAgain } from '@/app/state/useTryAgain';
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

/** The pins and clusters of the region that the map shows. They are read anew each time the map comes to rest. */
export const useMapPins = (onLoaded: (pins: PinFeature[], region: MapRegion) => void) => {
  const store = useAppStore();
  const { width } = useWindowDimensions();
  const isGroupingEnabled = Boolean(useSettings().features?.pins?.isGroupingEnabled);
  const { fetchPins } = useLocations();
  const pins = useAppSelector(selectPins);
  const [region, setRegion] = useState<MapRegion>();
  const [requests, setRequests] = useState(0);
  const [failure, setFailure] = useState<object>();
  const filters = useAppSelector(selectMapFilters);
  const [chosen, setChosen] = useState<{ pin: PinFeature; filters: MapFilterValues }>();
  const alone = chosen?.filters === filters ? chosen.pin : undefined;
  const debounce = useOwnedTimer();
  const shownFavorite = useRef<object>(undefined);
  const isNextUrgent = useRef(false);
  const tell = useStableCallback(onLoaded);

  const load = async (shown: MapRegion) => {
    setChosen(undefined);
    setFailure(undefined);
    setRequests((count) => count + 1);
    const asked = selectMapFilters(store.getState());
    // If the read fails, the last pins stay.
    const answer = await fetchPins(boundariesOf(shown), asked).catch(() => undefined);
    setRequests((count) => count - 1);
    if (!answer) setFailure({});
    if (answer && asked === selectMapFilters(store.getState())) tell(answer, shown);
  };
  const hasFavorite = () => selectCurrentFavoritePinLocation(store.getState()) !== undefined;
  const handle = (settled: MapRegion) => {
    setRegion(settled);
    const favorite = selectCurrentFavoritePinLocation(store.getState());
    if (!favorite) void load(settled);
    // Only after `showAlone` has the map reached the favourite: it also comes to rest when it opens.
    else if (favorite === shownFavorite.current) store.dispatch(removeSelectedFavoriteLocation());
  };
  const catchUp = () => void (region && !hasFavorite() && load(region));
  useOnForeground(catchUp);
  useOnNetworkBack(catchUp);
  useTryAgain({ failure: !alone && failure, isDone: requests === 0 && !failure }, catchUp);

  // New filters come with pins for the region that was read last; the map may be elsewhere by now.
  const followFilters = useEffectEvent(() => {
    if (region && !hasFavorite() && !selectArePinsOf(store.getState(), boundariesOf(region))) void load(region);
  });
  useEffect(() => {
    // Showing a favourite clears the filters first and sets the favourite right after: this waits for both.
    const timer = setTimeout(() => followFilters());
    return () => clearTimeout(timer);
  }, [filters]);

  const features = useMemo(() => {
    const shown = alone ? [alone] : ClustersService.getClusteredLocations(region, isGroupingEnabled, width);
    // The clusterer only knows where the pins are; the store also has their latest state, from events.
    const current = shown.map((each) => (isCluster(each) ? each : (findPin(pins, each.properties.id) ?? each)));
    // An answer may contain a location twice: it still gets one marker.
    return [...new Set(current)];
  }, [alone, pins, region, isGroupingEnabled, width]);

  return {
    region,
    features,
    isLoading: requests > 0,
    /** Shows no other pin until the map is moved again. */
    showAlone: (pin: PinFeature) => {
      debounce.cancel();
      shownFavorite.current = selectCurrentFavoritePinLocation(store.getState());
      setChosen({ pin, filters });
    },
    /** Call this before a press moves the map: pins of the next region are then read without the usual pause. */
    hurry: () => {
      isNextUrgent.current = true;
    },
    /** Forgets the favourite where the map's arrival won't: the camera already stood there, or the user moves it. */
    endFavorite: () => {
      if (hasFavorite()) store.dispatch(removeSelectedFavoriteLocation());
    },
    onRegionSettled: (settled: MapRegion) => {
      const take = () => handle(withPositiveWidth(settled));
      debounce.cancel();
      // In a browser even the shortest timer would wait until the map is drawn.
      if (isNextUrgent.current) take();
      else debounce.start(take, DEBOUNCE_THRESHOLD);
      isNextUrgent.current = false;
    },
  };
};
