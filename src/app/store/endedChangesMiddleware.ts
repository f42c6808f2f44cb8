import type { Middleware } from '@reduxjs/toolkit';

import { USER_LEFT } from '@/app/cache/fromBackend';

interface Outcome {
  payload?: unknown;
  meta?: { arg?: { type?: string } };
}

/**
 * Hides from the cache how a change ended if its user has left: the cache would undo it, and read again without a token
 * or with the next user's. The caller still hears how it ended.
 */
export const endedChangesMiddleware: Middleware = () => (next) => (action) => {
  const { payload, meta } = action as Outcome;
  return payload === USER_LEFT && meta?.arg?.type === 'mutation' ? action : next(action);
};
