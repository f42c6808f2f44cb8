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

/** The answers that are there, those to come, and the results of changes. */
const dropAll =
  (isKept: (key: string) => boolean): AppThunk =>
  (dispatch, getState) => {
    const { queries, mutations } = getState().api;
    const keys = Object.keys(queries).filter((key) => !isKept(key));
    const onTheirWay = dispatch(api.util.getRunningQueriesThunk());
    dispatch(dropAnswers(keys));
    for (const [requestId, result] of Object.entries(mutations)) {
      if (!outlastsUser(result?.endpointName)) dispatch(removeMutationResult({ requestId, fixedCacheKey: undefined }));
    }
    for (const request of onTheirWay) {
      const { queryCacheKey: key } = request;
      void request.then(() => {
        const isSameRead = getState().api.queries[key]?.requestId === queries[key]?.requestId;
        if (isSameRead && keys.includes(key)) dispatch(dropAnswers([key]));
      });
    }
  };

/**
 * After a sign-out: the user's answers and the results of their changes go, and what is told to everyone is read again.
 * Invalidating the user's would ask, without a token, for whatever is still on screen, and keep the old answer when refused.
 */
export const forgetAnswers = (): AppThunk => (dispatch) => {
  dispatch(dropAll(() => false));
  dispatch(api.util.invalidateTags([...tagTypes]));
};

/**
 * A guest's answers go while the screens stay. Places and prices stay with them: a guest is told those as everyone is.
 * What a screen still shows would be asked for again at once, so it has to stay for as long as there is no token.
 */
export const forgetGuestAnswers =
  ({ keepsShown }: { keepsShown: boolean }): AppThunk =>
  (dispatch, getState) => {
    const ofEveryone = new Set(api.util.selectInvalidatedBy(getState(), tagTypes).map((entry) => entry.queryCacheKey));
    const isShown = (key: string) => Boolean(dispatch(api.util.getMiddlewareState())?.getSubscriptionCount(key));
    dispatch(dropAll((key) => ofEveryone.has(key) || (keepsShown && isShown(key))));
  };
