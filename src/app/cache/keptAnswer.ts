import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../state/hooks';
import type { RootState } from '../state/RootState';

type Ask = ThunkAction<{ unsubscribe: () => void }, RootState, unknown, UnknownAction>;

interface Endpoint<Data> {
  initiate(argument: void): unknown;
  select(argument: void): (state: RootState) => { data?: Data };
}

/**
 * Makes a hook for an answer that the app keeps anyway and that every row of a list needs. A query hook in each row
 * would tell the store of its coming and going; this one only looks, and asks when the answer is missing.
 */
export const keptAnswer = <Data>(endpoint: Endpoint<Data>) => {
  const selectEntry = endpoint.select();
  const selectData = (state: RootState) => selectEntry(state).data;
  return function useKeptAnswer(): Data | undefined {
    const dispatch = useAppDispatch();
    const data = useAppSelector(selectData);
    const isMissing = data === undefined;
    useEffect(() => (isMissing ? dispatch(endpoint.initiate() as Ask).unsubscribe : undefined), [dispatch, isMissing]);
    return data;
  };
};
