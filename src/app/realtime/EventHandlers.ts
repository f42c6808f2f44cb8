import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';

/** A joined channel: an operation for each event that it may bring. */
export type Channel<Payloads> = {
  readonly [Name in keyof Payloads]: (handler: (payload: Payloads[Name]) => void) => void;
};

/**
 * What each event does to the store. Any member may be missing, whatever the types promise: the server sends them. An
 * event without its record is ignored.
 */
export type EventHandlers<Payloads> = {
  readonly [Name in keyof Payloads]: (
    payload: Partial<Payloads[Name]>,
    dispatch: AppDispatch,
    getState: () => RootState,
  ) => void;
};

/** A table for any of a channel's events. */
export type HandlersOf<Subscription> =
  Subscription extends Channel<infer Payloads> ? Partial<EventHandlers<Payloads>> : never;
