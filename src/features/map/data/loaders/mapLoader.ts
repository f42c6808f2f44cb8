import { createAsyncThunk } from '@reduxjs/toolkit';

import { fromBackend, type RequestContext } from '@/app/cache/fromBackend';
import type { RequestError } from '@/app/cache/RequestError';
import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { SDK } from '@/backend_client';

interface LoaderTypes {
  state: RootState;
  dispatch: AppDispatch;
  rejectValue: RequestError;
}

/**
 * Reads something for the map into the store. To dispatch one never throws, so that nobody has to wait for it; whoever
 * wants the result or the failure calls `unwrap()`.
 */
export const mapLoader = <Argument, Result>(
  name: string,
  load: (sdk: SDK, argument: Argument, context: RequestContext) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, LoaderTypes>(name, async (argument, { dispatch, getState, rejectWithValue }) => {
    const result = await fromBackend(load)(argument, { dispatch, getState });
    return result.error ? rejectWithValue(result.error) : result.data;
  });
