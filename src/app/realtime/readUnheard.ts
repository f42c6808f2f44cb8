import { api } from '@/app/cache/api';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import { readAgain } from '@/app/cache/readAgain';
import { toRequestError } from '@/app/cache/RequestError';
import { CHANGES_UNHEARD } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';

/** Reads again what may have changed unheard. If an answer is lost just then, nothing else would tell of the change. */
export const readUnheard = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const isAnswered = () =>
    api.util.selectInvalidatedBy(getState(), [CHANGES_UNHEARD]).every(({ queryCacheKey }) => {
      const entry = getState().api.queries[queryCacheKey];
      return entry?.status !== 'rejected' || toRequestError(entry.error).response;
    });
  const read = async () => (await dispatch(readAgain(CHANGES_UNHEARD))) || isAnswered() || undefined;
  return untilFound(read, askingPace.lateMs);
};
