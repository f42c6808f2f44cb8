import { createAsyncThunk } from '@reduxjs/toolkit';

import type { SDK } from '@/backend_client';

import type { AppDispatch } from '../state/AppDispatch';
import type { RootState } from '../state/RootState';
import { fromBackend, type RequestContext } from './fromBackend';
import type { RequestError } from './RequestError';

interface LoaderTypes {
  state: RootState;
  dispatch: AppDispatch;
  rejectValue: RequestError;
}

/**
 * Makes a thunk that reads something from the backend into a slice. Dispatching it never throws; `unwrap()` gives the
 * result or throws the failure.
 */
export const storeLoader = <Argument, Result>(
  name: string,
  load: (sdk: SDK, argument: Argument, context: RequestContext) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, LoaderTypes>(name, async (argument, { dispatch, getState, rejectWithValue }) => {
    const result = await fromBackend(load)(argument, { dispatch, getState });
    return result.error ? rejectWithValue(result.error) : result.data;
  });
