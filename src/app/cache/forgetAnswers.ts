import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import { outlastsUser } from './outlastsUser';
import { tagTypes } from './tags';

const { removeQueryResult, removeMutationResult } = api.internalActions;

type CacheKey = Parameters<typeof removeQueryResult>[0]['queryCacheKey'];

/** A first read that is still on its way stays for now: whoever waits for it must hear that it failed. */
const dropAnswers =
  (keys: string[]): AppThunk =>
  (dispatch, getState) => {
    for (const key of keys) {
      const entry = getState().api.queries[key];
      if (!entry || outlastsUser(entry.endpointName)) continue;
      const isAwaited = entry.status === 'pending' && entry.data === undefined;
      if (!isAwaited) dispatch(removeQueryResult({ queryCacheKey: key as CacheKey }));
    }
  };

/**
 * After a sign-out: the user's answers and the results of their changes go, and what is told to everyone is read again.
 * Invalidating the user's would ask, without a token, for whatever is still on screen, and keep the old answer when refused.
 */
export const forgetAnswers = (): AppThunk => (dispatch, getState) => {
  const { queries, mutations } = getState().api;
  const onTheirWay = dispatch(api.util.getRunningQueriesThunk());
  dispatch(dropAnswers(Object.keys(queries)));
  for (const [requestId, result] of Object.entries(mutations)) {
    if (!outlastsUser(result?.endpointName)) dispatch(removeMutationResult({ requestId, fixedCacheKey: undefined }));
  }
  dispatch(api.util.invalidateTags([...tagTypes]));
  for (const request of onTheirWay) {
    const { queryCacheKey: key } = request;
    void request.then(() => {
      if (getState().api.queries[key]?.requestId === queries[key]?.requestId) dispatch(dropAnswers([key]));
    });
  }
};
