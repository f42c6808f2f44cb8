import type { SDK } from '@/backend_client';

import { getMobileSDK } from '../backend/mobileSdk';
import type { AppDispatch } from '../state/AppDispatch';
import type { RootState } from '../state/RootState';
import { type RequestError, toRequestError } from './RequestError';
import { rtkBackoff } from './rtkBackoff';

export interface RequestContext {
  dispatch: AppDispatch;
  getState: () => RootState;
  /** Of the cache entry that the answer of a query goes to. */
  queryCacheKey?: string;
}

/** What the cache hands to a fetch routine; its own types don't know the app's state. */
interface CacheContext {
  dispatch: unknown;
  getState(): unknown;
  queryCacheKey?: string;
}

export type RequestResult<Answer> = { data: Answer; error?: undefined } | { data?: undefined; error: RequestError };

type FetchRoutine<Argument, Answer> = (argument: Argument, context: CacheContext) => Promise<RequestResult<Answer>>;

/** Makes an endpoint's fetch routine of a call of the backend client: data or a plain error, never an exception. */
export const fromBackend =
  <Argument, Answer>(
    call: (sdk: SDK, argument: Argument, context: RequestContext) => Promise<Answer>,
  ): FetchRoutine<Argument, Answer> =>
  async (argument, context) => {
    try {
      return { data: await call(getMobileSDK(), argument, context as RequestContext) };
    } catch (error) {
      return { error: toRequestError(error) };
    }
  };

interface Retries {
  maxRetries: number;
  wait?: (retry: number, maxRetries: number) => Promise<void>;
}

/** Runs a failing routine again; the last result counts. */
export const withRetries =
  <Argument, Answer>(
    routine: FetchRoutine<Argument, Answer>,
    { maxRetries, wait = rtkBackoff() }: Retries,
  ): FetchRoutine<Argument, Answer> =>
  async (argument, context) => {
    let result = await routine(argument, context);
    for (let retry = 1; result.error && retry <= maxRetries; retry += 1) {
      await wait(retry, maxRetries);
      result = await routine(argument, context);
    }
    return result;
  };
