import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import { tagsOfEveryone, tagTypes } from './tags';

const isOfEveryone = new Set<string>(tagsOfEveryone);
const tagsOfUser = tagTypes.filter((tag) => !isOfEveryone.has(tag));

/**
 * After a sign-out. Invalidating alone would ask again, without a token, for whatever is still on screen, and leave the
 * old user's answer there when that is refused: so theirs is dropped first.
 */
export const forgetAnswers = (): AppThunk => (dispatch, getState) => {
  const { invalidateTags, removeQueryData, selectInvalidatedBy } = api.util;
  selectInvalidatedBy(getState(), tagsOfUser).forEach(({ endpointName, originalArgs }) =>
    // Endpoints are added by the features; here none is known by name.
    dispatch(removeQueryData(endpointName as never, originalArgs as never)),
  );
  dispatch(invalidateTags([...tagTypes]));
};
