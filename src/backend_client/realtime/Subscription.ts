import { UNSOUND } from '../shapes/Shape';
import type { EventOf } from './listenOperations';

export type Operations = Readonly<Record<string, EventOf<unknown>>>;
type Handler = (payload: never) => void;

/** One joined channel: an operation for each event that it may bring. */
export type Subscription<Table extends Operations> = {
  [Name in keyof Table]: (handler: (payload: NonNullable<Table[Name]['payload']>) => void) => void;
};

/**
 * Each event has one handler, the one registered last: callers register all of theirs again whenever the app comes to
 * the front.
 */
export const subscriptionOf = <Table extends Operations>(
  operations: Table,
  listen: (event: string, handler: (payload: unknown) => void) => void,
): Subscription<Table> => {
  const handlers = new Map<string, Handler>();
  const listenTo = ({ name: event, shape }: EventOf<unknown>, handler: Handler): void => {
    const isKnown = handlers.has(event);
    handlers.set(event, handler);
    if (isKnown) return;
    listen(event, (received) => {
      const payload = shape(received);
      if (payload !== UNSOUND) handlers.get(event)?.(payload as never);
    });
  };
  return Object.fromEntries(
    Object.entries(operations).map(([name, event]) => [name, (handler: Handler) => listenTo(event, handler)]),
  ) as object as Subscription<Table>;
};
