import { api } from '@/app/cache/api';
import { FRESH } from '@/app/cache/FRESH';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import { readAgain } from '@/app/cache/readAgain';
import { toRequestError } from '@/app/cache/RequestError';
import { CHANGES_UNHEARD } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';

type Reads = Record<string, { initiate: (argument: unknown, options: typeof FRESH) => AppThunk<Promise<unknown>> }>;

/**
 * Reads again what may have changed unheard, and once more what got no answer just then: nothing else would tell of the
 * change.
 */
export const readUnheard = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const unanswered = () =>
    api.util.selectInvalidatedBy(getState(), [CHANGES_UNHEARD]).filter(({ queryCacheKey }) => {
      const entry = getState().api.queries[queryCacheKey];
      return entry?.status === 'rejected' && !toRequestError(entry.error).response;
    });
  const readMissing = async () => {
    const reads = api.endpoints as Reads;
    await Promise.all(
      unanswered().map(async ({ endpointName, originalArgs }) => {
        const read = reads[endpointName]?.initiate(originalArgs, FRESH);
        if (read) await dispatch(read);
      }),
    );
    return unanswered().length === 0 || undefined;
  };
  return (await dispatch(readAgain(CHANGES_UNHEARD))) || untilFound(readMissing, askingPace.lateMs);
};
