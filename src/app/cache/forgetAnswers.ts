import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import { outlastsUser } from './outlastsUser';
import { tagTypes } from './tags';

const { removeQueryResult, removeMutationResult } = api.internalActions;

type CacheKey = Parameters<typeof removeQueryResult>[0]['queryCacheKey'];

/** An entry that still waits for its first answer stays for now: its screen must hear that the read has failed. */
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

/** Drops the answers that are there, those still to come, and the results of changes. */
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
 * After a sign-out the user's answers and the results of their changes go, and what everyone is told is read again. To
 * invalidate the user's answers would read those on screen without a token, and keep the old ones when refused.
 */
export const forgetAnswers = (): AppThunk => (dispatch) => {
  dispatch(dropAll(() => false));
  dispatch(api.util.invalidateTags([...tagTypes]));
};

/**
 * Drops a guest's answers, but not places and prices, which everyone is told. `keepsShown` also keeps what is on
 * screen, for as long as there is no token: screens would ask for it again at once.
 */
export const forgetGuestAnswers =
  ({ keepsShown }: { keepsShown: boolean }): AppThunk =>
  (dispatch, getState) => {
    const ofEveryone = new Set(api.util.selectInvalidatedBy(getState(), tagTypes).map((entry) => entry.queryCacheKey));
    const isShown = (key: string) => Boolean(dispatch(api.util.getMiddlewareState())?.getSubscriptionCount(key));
    dispatch(dropAll((key) => ofEveryone.has(key) || (keepsShown && isShown(key))));
  };
