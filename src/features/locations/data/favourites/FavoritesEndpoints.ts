import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import type { RequestError } from '@/app/cache/RequestError';
import { OVERTAKEN, runningChanges } from '@/app/cache/runningChanges';
import { CHANGES_UNHEARD, FavoritesApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { EvseId, FavoriteEntry, LocationId, SDK } from '@/backend_client';

import { changeFavorites, type FavoriteChange } from './favoriteChanges';

interface FavoriteEvse {
  evseId: EvseId;
  locationId: LocationId;
}

interface Started {
  dispatch: (show: AppThunk) => void;
  queryFulfilled: Promise<unknown>;
}

const evsesOf = (id: LocationId) => `favorite/${id}/evse/`;
const subjectOf = ({ id, evseId }: FavoriteChange) => (evseId === undefined ? `favorite/${id}` : evsesOf(id) + evseId);

/** Whether a change has failed, and wasn't just replaced by the user's next one. */
export const isRefusal = (error: Pick<RequestError, 'code'> | undefined): boolean =>
  error !== undefined && error.code !== OVERTAKEN.code;

/** The list of favourites shows a change at once, and takes it back if it fails for good. */
const favoriteMutation = <Argument>(
  request: (sdk: SDK, argument: Argument) => Promise<void>,
  toChange: (argument: Argument) => FavoriteChange,
) => ({
  queryFn: withRetries(
    fromBackend(async (sdk, argument: Argument) => {
      await inTurn(`favorite/${toChange(argument).id}`, () => request(sdk, argument));
      return true;
    }),
    { maxRetries: 2, subject: (argument) => subjectOf(toChange(argument)) },
  ),
  onQueryStarted: (argument: Argument, { dispatch, queryFulfilled }: Started) => {
    const change = toChange(argument);
    // Removing a location removes its EVSEs too, so changes of those needn't be tried any more.
    if (change.evseId === undefined && !change.isFavorite) runningChanges.overtake(evsesOf(change.id));
    dispatch(showFavoriteChange(change, queryFulfilled));
  },
  // Read again after a failure: the change may have reached the backend, and only its answer was lost.
  invalidatesTags: (_: unknown, error: RequestError | undefined) =>
    isRefusal(error) ? [FavoritesApiTag.Favorites] : [],
});

export const FavoritesEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getFavorites: build.query<FavoriteEntry[], void>({
      queryFn: withRetries(
        fromBackend(async (sdk) => (await sdk.profile().getProfileFavorites({})).locations),
        { maxRetries: 2 },
      ),
      providesTags: [FavoritesApiTag.Favorites, CHANGES_UNHEARD],
    }),

    addFavoriteLocation: build.mutation<boolean, LocationId>(
      favoriteMutation(
        (sdk, location_id) => sdk.profile().createProfileFavoriteWithLocationId({ location_id }),
        (id) => ({ id, isFavorite: true }),
      ),
    ),

    deleteFavoriteLocation: build.mutation<boolean, LocationId>(
      favoriteMutation(
        (sdk, location_id) => sdk.profile().deleteProfileFavorite({ location_id }),
        (id) => ({ id, isFavorite: false }),
      ),
    ),

    addFavoriteEvse: build.mutation<boolean, FavoriteEvse>(
      favoriteMutation(
        (sdk, { evseId }) => sdk.profile().createProfileFavoriteEvseWithEvseId({ evse_id: evseId }),
        ({ evseId, locationId }) => ({ id: locationId, evseId, isFavorite: true }),
      ),
    ),

    deleteFavoriteEvse: build.mutation<boolean, FavoriteEvse>(
      favoriteMutation(
        (sdk, { evseId }) => sdk.profile().deleteProfileFavoriteEvse({ evse_id: evseId }),
        ({ evseId, locationId }) => ({ id: locationId, evseId, isFavorite: false }),
      ),
    ),
  }),
});

export const { useGetFavoritesQuery, useDeleteFavoriteLocationMutation } = FavoritesEndpoints;
/** @public */
export const { useAddFavoriteLocationMutation, useAddFavoriteEvseMutation, useDeleteFavoriteEvseMutation } =
  FavoritesEndpoints;

const showFavoriteChange = (change: FavoriteChange, until: Promise<unknown>): AppThunk =>
  tell(FavoritesEndpoints.endpoints.getFavorites, undefined, (favorites) => changeFavorites(favorites, change), {
    until,
  });
