import { configureStore } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';

import { endedChangesMiddleware } from './endedChangesMiddleware';
import { rootReducer } from './rootReducer';
import { rtkQueryErrorMiddleware } from './rtkQueryErrorMiddleware';

/** Milliseconds from which a development check is worth a word; the texts and settings alone take some. */
const SLOW = 250;

export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({
        immutableCheck: { warnAfter: SLOW },
        serializableCheck: {
          warnAfter: SLOW,
          // Forms, dates and answers of outside services pass through here.
          ignoredActionPaths: [
            'meta.baseQueryMeta.response',
            'meta.baseQueryMeta.request',
            'meta.arg.originalArgs',
            'payload',
          ],
          ignoredPaths: ['api.mutations', 'api.queries', 'publicCharging.pins'],
        },
      }).concat(endedChangesMiddleware, api.middleware, rtkQueryErrorMiddleware),
    // News that change nothing on screen then need no frame either.
    enhancers: (defaults) => defaults({ autoBatch: { type: 'tick' } }),
  });

export type AppStore = ReturnType<typeof createAppStore>;
