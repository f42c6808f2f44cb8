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
 * Makes a hook for an answer that the app keeps anyway and that nearly every part of a screen needs. A query hook in
 * each would tell the store of its coming and going, and look through the cache at each change; this one only looks, and
 * asks when the answer is missing.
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
