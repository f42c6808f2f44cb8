import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useTryAgain } from '@/app/state/useTryAgain';
import type { EvseId, LocationId } from '@/backend_client';
import { useToast } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

import { FavoritesEndpoints, isRefusal, useGetFavoritesQuery } from '../../data/favourites/FavoritesEndpoints';

/** The heart of a location or, with `evseId`, of one of its EVSEs. */
export const useFavoriteToggle = ({ locationId, evseId }: { locationId: LocationId; evseId?: EvseId }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const list = useGetFavoritesQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  const favorites = list.currentData;
  // Without the list, the heart would stay disabled.
  useTryAgain(
    { failure: !favorites && list.isError && list.requestId, isDone: list.isSuccess },
    () => void list.refetch(),
  );
  const entry = favorites?.find(({ id }) => id === locationId);
  const isFavorite = Boolean(evseId === undefined ? entry?.isFavorite : entry?.evseIds?.includes(evseId));
  const { addFavoriteLocation, deleteFavoriteLocation, addFavoriteEvse, deleteFavoriteEvse } =
    FavoritesEndpoints.endpoints;

  const toggle = async () => {
    const { error } = await (evseId === undefined
      ? dispatch((isFavorite ? deleteFavoriteLocation : addFavoriteLocation).initiate(locationId))
      : dispatch((isFavorite ? deleteFavoriteEvse : addFavoriteEvse).initiate({ locationId, evseId })));
    if (isRefusal(error)) showErrorToast(t(isFavorite ? 'favorites:failed-to-remove' : 'favorites:failed-to-add'));
    else if (!error && !isFavorite) triggerFeedback('impactMedium');
  };
  return {
    isFavorite,
    toggle,
    /** Disabled until the favourites are read, as an empty heart would say nothing yet. Guests have no favourites. */
    disabled: !favorites,
    icon: isFavorite ? 'heart-fill' : 'heart',
    label: t(isFavorite ? 'location:added-to-favorites' : 'location:add-to-favorites'),
  } as const;
};
