import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';

import type { Channel, EventHandlers } from './EventHandlers';

/** Registers the whole table, in its order. An event without a handler doesn't compile. */
export const listenTo = <Payloads>(
  channel: Channel<Payloads>,
  handlers: NoInfer<EventHandlers<Payloads>>,
  dispatch: AppDispatch,
  getState: () => RootState,
): void => {
  for (const name in handlers) channel[name]((payload) => handlers[name](payload, dispatch, getState));
};
