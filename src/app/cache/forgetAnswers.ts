import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import { tagsOfEveryone, tagTypes } from './tags';

const { invalidateTags, removeQueryData, selectInvalidatedBy } = api.util;

const isOfEveryone = new Set<string>(tagsOfEveryone);
const tagsOfUser = tagTypes.filter((tag) => !isOfEveryone.has(tag));

/** All that the cache holds of the user, or this one entry if it is theirs. */
const dropAnswers =
  (entry?: string): AppThunk =>
  (dispatch, getState) =>
    selectInvalidatedBy(getState(), tagsOfUser)
      .filter(({ queryCacheKey }) => !entry || queryCacheKey === entry)
      .forEach(({ endpointName, originalArgs }) =>
        // Endpoints are added by the features; here none is known by name.
        dispatch(removeQueryData(endpointName as never, originalArgs as never)),
      );

/**
 * After a sign-out. Invalidating alone would ask again, without a token, for whatever is still on screen, and leave the
 * old user's answer there when that is refused: so theirs is dropped first, and what is still on its way as soon as it arrives.
 */
export const forgetAnswers = (): AppThunk => (dispatch) => {
  const onTheirWay = dispatch(api.util.getRunningQueriesThunk());
  dispatch(dropAnswers());
  dispatch(invalidateTags([...tagTypes]));
  onTheirWay.forEach((request) => void request.then(() => dispatch(dropAnswers(request.queryCacheKey))));
};
