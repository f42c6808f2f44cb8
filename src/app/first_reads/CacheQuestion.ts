import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import type { Failure } from '@/app/cache/answerOf';
import { FRESH } from '@/app/cache/FRESH';
import type { RootState } from '@/app/state/RootState';

interface Answer {
  status: string;
  data?: unknown;
  error?: Failure;
  /** New for each request. */
  requestId?: string;
}

type Ask = ThunkAction<{ unsubscribe: () => void; unwrap: () => Promise<unknown> }, RootState, unknown, UnknownAction>;

/** A read of the backend, ready to be made: an endpoint of the request cache with its argument. */
export interface CacheQuestion {
  /** Tells one question from another. */
  key: string;
  /** Sends the request unless the cache has its answer, and keeps the answer there. */
  ask: () => Ask;
  askAgain: () => Ask;
  answer: (state: RootState) => Answer;
}

export interface QueryEndpoint<Argument> {
  name: string;
  initiate(argument: Argument, options?: { forceRefetch?: boolean; subscribe?: boolean }): unknown;
  select(argument: NoInfer<Argument>): (state: RootState) => Answer;
}

export const question = <Argument>(endpoint: QueryEndpoint<Argument>, argument: Argument): CacheQuestion => ({
  key: `${endpoint.name}(${JSON.stringify(argument)})`,
  ask: () => endpoint.initiate(argument) as Ask,
  askAgain: () => endpoint.initiate(argument, FRESH) as Ask,
  answer: endpoint.select(argument),
});
