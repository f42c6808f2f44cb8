import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../state/hooks';
import type { RootState } from '../state/RootState';
import { selectAnswers } from './selectAnswers';

type Ask = ThunkAction<{ unsubscribe: () => void }, RootState, unknown, UnknownAction>;

interface Endpoint<Argument, Data> {
  initiate(argument: Argument): unknown;
  select(argument: Argument): (state: RootState) => { data?: Data };
}

/**
 * Makes a cheap hook for an answer that the app always keeps and nearly every part of a screen needs. A query hook in
 * each part would subscribe in the store, and search the cache at each change. This hook only selects the answer, and
 * asks the backend where it is missing.
 */
export const keptAnswer = <Argument, Data>(endpoint: Endpoint<Argument, Data>) => {
  const selectAnswer = selectAnswers(endpoint);
  return function useKeptAnswer(argument: Argument, { skip = false } = {}): Data | undefined {
    const dispatch = useAppDispatch();
    const data = useAppSelector(selectAnswer(argument));
    const isMissing = !skip && data === undefined;
    useEffect(
      () => (isMissing ? dispatch(endpoint.initiate(argument) as Ask).unsubscribe : undefined),
      [dispatch, argument, isMissing],
    );
    return data;
  };
};
