import type { SDK } from '@/backend_client';

import { getMobileSDK } from '../backend/mobileSdk';
import type { AppDispatch } from '../state/AppDispatch';
import type { RootState } from '../state/RootState';
import { userStay } from '../state/userStay';
import { outlastsUser } from './outlastsUser';
import { type RequestError, toRequestError } from './RequestError';
import { rtkBackoff } from './rtkBackoff';
import { OVERTAKEN, runningChanges } from './runningChanges';

export interface RequestContext {
  dispatch: AppDispatch;
  getState: () => RootState;
  /** Of the cache entry that the answer of a query goes to. */
  queryCacheKey?: string;
  /** Aborted when whoever asked has given the request up. */
  signal?: AbortSignal;
}

/** What the cache hands to a fetch routine; its own types don't know the app's state. */
interface CacheContext {
  dispatch: unknown;
  getState(): unknown;
  endpoint?: string;
  queryCacheKey?: string;
}

export type RequestResult<Answer> = { data: Answer; error?: undefined } | { data?: undefined; error: RequestError };

type FetchRoutine<Argument, Answer> = (argument: Argument, context: CacheContext) => Promise<RequestResult<Answer>>;

export const USER_LEFT: RequestError = { message: 'The user has left', code: 'ERR_CANCELED' };
const NEVER = new AbortController().signal;

const running = new Set<() => void>();
userStay.atEachEnd(() => running.forEach((giveUp) => giveUp()));

/** Fails the moment that its user leaves, whatever it is waiting for. */
const whileUserStays = async <Answer>(
  { endpoint }: CacheContext,
  work: (stay: AbortSignal) => Promise<RequestResult<Answer>>,
): Promise<RequestResult<Answer>> => {
  if (outlastsUser(endpoint)) return work(NEVER);
  const stay = userStay.signal();
  return new Promise((resolve, reject) => {
    const giveUp = () => resolve({ error: USER_LEFT });
    running.add(giveUp);
    void work(stay)
      .then(resolve, reject)
      .finally(() => running.delete(giveUp));
  });
};

/**
 * Makes an endpoint's fetch routine of a call of the backend client: data or a plain error, never an exception. Once the
 * user has left, the `sdk` and the `dispatch` that the call was given end it at its next step.
 */
export const fromBackend =
  <Argument, Answer>(
    call: (sdk: SDK, argument: Argument, context: RequestContext) => Promise<Answer>,
  ): FetchRoutine<Argument, Answer> =>
  (argument, context) =>
    whileUserStays<Answer>(context, async (stay) => {
      const dispatch = (action: never) => {
        if (stay.aborted) throw new Error(USER_LEFT.message);
        return (context.dispatch as AppDispatch)(action);
      };
      try {
        return { data: await call(getMobileSDK().until(stay), argument, { ...context, dispatch } as RequestContext) };
      } catch (error) {
        return { error: toRequestError(error) };
      }
    });

interface Retries<Argument> {
  maxRetries: number;
  wait?: (retry: number, maxRetries: number) => Promise<void>;
  /** What a mutation changes. A later change of the same ends the retries, with the error `OVERTAKEN`. */
  subject?: (argument: Argument) => string;
}

/** Runs a failing routine again, for as long as its user stays; the last result counts. */
export const withRetries =
  <Argument, Answer>(
    routine: FetchRoutine<Argument, Answer>,
    { maxRetries, wait = rtkBackoff(), subject }: Retries<NoInfer<Argument>>,
  ): FetchRoutine<Argument, Answer> =>
  (argument, context) =>
    whileUserStays<Answer>(context, async (stay) => {
      const change = subject && runningChanges.begin(subject(argument));
      const mayRetry = outlastsUser(context.endpoint) ? () => true : userStay.sameUser();
      let result = await routine(argument, context);
      for (let retry = 1; result.error && retry <= maxRetries && !stay.aborted; retry += 1) {
        await wait(retry, maxRetries);
        if (change?.isOvertaken() || !mayRetry()) break;
        result = await routine(argument, context);
      }
      if (result.error && change?.isOvertaken()) return { error: OVERTAKEN };
      change?.finish();
      return result;
    });
