import { configureStore } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';

import { endedChangesMiddleware } from './endedChangesMiddleware';
import { rootReducer } from './rootReducer';
import { rtkQueryErrorMiddleware } from './rtkQueryErrorMiddleware';

/** Milliseconds from which a development check warns that it is slow. Texts and settings alone take some time. */
const SLOW = 250;

export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({
        immutableCheck: { warnAfter: SLOW },
        serializableCheck: {
          warnAfter: SLOW,
          // These hold forms, dates and answers of outside services, which aren't plain data.
          ignoredActionPaths: [
            'meta.baseQueryMeta.response',
            'meta.baseQueryMeta.request',
            'meta.arg.originalArgs',
            'payload',
          ],
          ignoredPaths: ['api.mutations', 'api.queries', 'publicCharging.pins'],
        },
      }).concat(endedChangesMiddleware, api.middleware, rtkQueryErrorMiddleware),
    // With "tick", a change that alters nothing on screen doesn't ask for a frame.
    enhancers: (defaults) => defaults({ autoBatch: { type: 'tick' } }),
  });

export type AppStore = ReturnType<typeof createAppStore>;
