import { afterOverlap } from '@/app/cache/afterOverlap';
import { api } from '@/app/cache/api';
import { changesInTurn } from '@/app/cache/changesInTurn';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import type { RequestError } from '@/app/cache/RequestError';
import { OVERTAKEN, runningChanges } from '@/app/cache/runningChanges';
import { FavoritesApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { EvseId, FavoriteEntry, LocationId, SDK } from '@/backend_client';

import { changeFavorites, type FavoriteChange, undoFavoriteChange } from './favoriteChanges';

interface FavoriteEvse {
  evseId: EvseId;
  locationId: LocationId;
}

interface Started {
  dispatch: (show: AppThunk<() => void>) => () => void;
  queryFulfilled: Promise<unknown>;
}

const inTurn = changesInTurn();

const evsesOf = (id: LocationId) => `favorite/${id}/evse/`;
const subjectOf = ({ id, evseId }: FavoriteChange) => (evseId === undefined ? `favorite/${id}` : evsesOf(id) + evseId);

/** A change that a later one has replaced has not failed. */
export const isRefusal = (error: Pick<RequestError, 'code'> | undefined): boolean =>
  error !== undefined && error.code !== OVERTAKEN.code;

/** The list shows a change at once, and takes it back when the backend refuses it in the end. */
const favoriteMutation = <Argument>(
  request: (sdk: SDK, argument: Argument) => Promise<void>,
  toChange: (argument: Argument) => FavoriteChange,
) => ({
  queryFn: withRetries(
    fromBackend(async (sdk, argument: Argument) => {
      await inTurn(() => request(sdk, argument), toChange(argument).id);
      return true;
    }),
    { maxRetries: 2, subject: (argument) => subjectOf(toChange(argument)) },
  ),
  onQueryStarted: async (argument: Argument, { dispatch, queryFulfilled }: Started) => {
    const change = toChange(argument);
    // A location takes its EVSEs along.
    if (change.evseId === undefined && !change.isFavorite) runningChanges.overtake(evsesOf(change.id));
    const readIfOverlapped = dispatch(afterOverlap('getFavorites', FavoritesApiTag.Favorites));
    const undo = dispatch(showFavoriteChange(change));
    await queryFulfilled.then(readIfOverlapped, ({ error }: { error: RequestError }) => isRefusal(error) && undo());
  },
  // What it was taken back to may be a change that it had overtaken, and that never got through.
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
      providesTags: [FavoritesApiTag.Favorites],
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

/** Gives what takes the change back. */
const showFavoriteChange =
  (change: FavoriteChange): AppThunk<() => void> =>
  (dispatch, getState) => {
    const before = FavoritesEndpoints.endpoints.getFavorites.select()(getState()).data;
    if (!before) return () => undefined;
    const write = (edit: (favorites: FavoriteEntry[]) => FavoriteEntry[]) => {
      dispatch(FavoritesEndpoints.util.updateQueryData('getFavorites', undefined, edit));
    };
    write((favorites) => changeFavorites(favorites, change));
    return () => write((favorites) => undoFavoriteChange(favorites, change, before));
  };
