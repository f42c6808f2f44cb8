import type { Middleware } from '@reduxjs/toolkit';

import { USER_LEFT } from '@/app/cache/fromBackend';

interface Outcome {
  payload?: unknown;
  meta?: { arg?: { type?: string } };
}

/**
 * The cache never hears how a change ended whose user has left: it would undo and read again what the change was about,
 * without a token or with the next user's. Whoever asked for the change hears it all the same.
 */
export const endedChangesMiddleware: Middleware = () => (next) => (action) => {
  const { payload, meta } = action as Outcome;
  return payload === USER_LEFT && meta?.arg?.type === 'mutation' ? action : next(action);
};
