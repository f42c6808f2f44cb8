/*
 * Shows the user's favourites in a list that grows page by page, with ways to the map, to the
 * start of a session and to a question about removal. This component holds the page number and
 * raises it at the end of the list; useFavorites turns it into rows. The user's position is read
 * on mount and on each return to the foreground, for the distances in the rows.
 */
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppStore } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import type { EvseId, LocationDetails, LocationId } from '@/backend_client';
import { Alert, Loader, useTheme } from '@/design_system';
import { useNavigate } from '@/features/locations/components/useNavigate';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { geolocation } from '@/platform/geolocation/geolocation';
import type { Position } from '@/platform/geolocation/types';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';
import { useVisit } from '@/shared/visit/useVisit';

import { isNotEmpty } from '../../data/isNotEmpty';
import { useLazyGetPinQuery } from '../../data/MapEndpoints';
import { findPin } from '../../data/pins/loadedPins';
import { resetMapFilters, selectMapFilters, selectPins, setFavoriteLocation } from '../../data/publicChargingSlice';
import { useWarnOfNoPosition } from '../map/useWarnOfNoPosition';
import { DeleteFavoriteLocationModal } from './DeleteFavoriteLocationModal';
import { FavoriteItem } from './FavoriteItem';
import { useFavorites } from './useFavorites';

const FavoritesContainerTestID = { NoFavoritesAlert: 'NoFavoritesAlert' } as const;

export const FavoritesContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const store = useAppStore();
  const { act } = useVisit();
  const { navigateToMap, navigateToStartChargingSession } = useNavigate();
  // Counts from 1 and covers everything up to that page: with 15 to a page, page 2 stands for the
  // first 30 favourites.
  const [page, setPage] = useState(1);
  const { favorites, isLoading, isFetching, isError, hasNextPage, hasGaps, refetch } = useFavorites(page);

  // The list reports its end only once, in a tall window even before the first scroll. If most locations are gone, the
  // list may be too short to scroll at all.
  const [hasScrolled, setHasScrolled] = useState(false);
  const [isAtEnd, setIsAtEnd] = useState(false);
  // Setting state during render makes React render again at once. Clearing isAtEnd lets one report
  // of the end raise the page once; without that, the condition could stay true and the page would
  // run on.
  if (isAtEnd && (hasScrolled || hasGaps) && hasNextPage && !isFetching) {
    setIsAtEnd(false);
    setPage(page + 1);
  }

  const [userPosition, setUserPosition] = useState<Position>();
  const warn = useWarnOfNoPosition();
  // If no position comes back, the user is warned and the last known position stays.
  const locate = useStableCallback(
    (mayAsk: boolean) =>
      void geolocation
        .currentPosition(mayAsk)
        .then(({ position, error }) => (position ? setUserPosition(position) : warn(error))),
  );
  useEffect(() => locate(true), [locate]);
  useOnForeground(() => locate(false));

  const [getPin] = useLazyGetPinQuery();
  // Takes the pin from the store if the map has loaded it and otherwise requests it. The state is
  // read at the time of the press, so changes to the pins or filters don't render this list again.
  const showOnMap = useStableCallback((locationDetails: LocationDetails) =>
    act(async (visit) => {
      const { id } = locationDetails;
      const loaded = findPin(selectPins(store.getState()), id);
      const pin = loaded ?? (await getPin({ id, operatorCountry: selectOperatorCountry(store.getState()) })).data;
      // The request may take a while. Without a pin, or once the user has left, nothing is stored
      // and nobody is pulled over to the map.
      if (!pin || !visit.isHere()) return;
      // The filters may be why the map hasn't loaded this pin.
      if (!loaded && isNotEmpty(selectMapFilters(store.getState()))) store.dispatch(resetMapFilters());
      // Stored before navigating, so that the favourite is already there when the map appears.
      store.dispatch(setFavoriteLocation({ pin, locationDetails }));
      navigateToMap();
    }),
  );
  const startAt = useStableCallback((evseId: EvseId, locationId: LocationId) =>
    navigateToStartChargingSession(locationId, evseId),
  );

  // The favourite that the question is about; undefined keeps the question closed.
  const [candidate, setCandidate] = useState<LocationDetails>();

  // An end reported during a fetch is stored as false, so it doesn't ask for another page.
  return (
    <>
      <ScreenContainerView
        showLoading={isLoading}
        skeletonLoaderType="Favorites"
        errorComponent={{ show: isError, onErrorRetry: refetch }}
      >
        <FlatList
          data={favorites}
          keyExtractor={({ location }) => String(location.id)}
          renderItem={({ item }) => (
            <FavoriteItem
              {...item}
              userPosition={userPosition}
              onLocationPress={showOnMap}
              onLocationRemove={setCandidate}
              onEvsePress={startAt}
            />
          )}
          ListEmptyComponent={
            <Alert title={t('favorites:no-data')} testID={FavoritesContainerTestID.NoFavoritesAlert} />
          }
          ListHeaderComponent={favorites.length > 0 ? <Alert dismissable title={t('favorites:info')} /> : null}
          ListFooterComponent={isFetching ? <Loader style={{ alignSelf: 'center' }} /> : null}
          contentContainerStyle={{ gap: theme.spacingS }}
          showsVerticalScrollIndicator={false}
          onScroll={() => setHasScrolled(true)}
          onEndReachedThreshold={0.5}
          onEndReached={() => setIsAtEnd(!isFetching)}
        />
      </ScreenContainerView>
      <DeleteFavoriteLocationModal location={candidate} onClose={() => setCandidate(undefined)} />
    </>
  );
};
