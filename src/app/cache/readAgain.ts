import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import type { allTags } from './tags';

export type Tag = (typeof allTags)[number];

/** Has what these tags stand for read again; false when a read went unanswered. */
export const readAgain =
  (...tags: Tag[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const keys = api.util.selectInvalidatedBy(getState(), tags).map(({ queryCacheKey }) => String(queryCacheKey));
    dispatch(api.util.invalidateTags(tags));
    const reads = dispatch(api.util.getRunningQueriesThunk()).filter((read) => keys.includes(read.queryCacheKey));
    return (await Promise.all(reads)).every(({ isError }) => !isError);
  };
