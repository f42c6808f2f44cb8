import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import type { allTags } from './tags';

export type Tag = (typeof allTags)[number];

/** Reads all answers with these tags again; false when one of the reads failed. */
export const readAgain =
  (...tags: Tag[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const keys = api.util.selectInvalidatedBy(getState(), tags).map(({ queryCacheKey }) => String(queryCacheKey));
    const readOf = (key: string) =>
      dispatch(api.util.getRunningQueriesThunk()).find(({ queryCacheKey }) => queryCacheKey === key);
    const earlier = keys.map(readOf);
    dispatch(api.util.invalidateTags(tags));
    const reads = keys.map(async (key, index) => {
      // A read that was already under way may have missed the latest change. The cache sends another one after it.
      await earlier[index];
      return readOf(key);
    });
    return (await Promise.all(reads)).every((answer) => !answer?.isError);
  };
