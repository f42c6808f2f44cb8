import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import type { Failure } from '@/app/cache/answerOf';
import { FRESH } from '@/app/cache/FRESH';
import type { RootState } from '@/app/state/RootState';

interface Answer {
  status: string;
  data?: unknown;
  error?: Failure;
  /** Another one for each try. */
  requestId?: string;
}

type Ask = ThunkAction<{ unsubscribe: () => void; unwrap: () => Promise<unknown> }, RootState, unknown, UnknownAction>;

/** An endpoint of the request cache with its argument: all that is left open is to ask. */
export interface CacheQuestion {
  /** Tells one question from another. */
  key: string;
  /** Asks unless the answer is there, and keeps it there. */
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
