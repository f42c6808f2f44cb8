/*
 * Opens a socket, subscribes to the given channels one after another and collects what arrives in
 * one growing list. `names` and `hear` both read that list, and nothing is ever taken out of it,
 * so one event can satisfy several calls of `hear`.
 */
import { io } from 'socket.io-client';

interface HeardEvent {
  /** Bare name. */
  event: string;
  payload: Record<string, unknown>;
}

export interface Listener {
  joined: string[];
  names: () => string[];
  /** Waits for an event of this name that passes; one that was heard before counts, too. */
  hear: (event: string, passes?: (payload: never) => boolean) => Promise<HeardEvent>;
  close: () => void;
}

const PATIENCE_MS = 10_000;

/** Hears what the operator tells everybody and, with a token, one user. */
export const listenAs = async (url: string, channels: string[], accessToken = ''): Promise<Listener> => {
  const socket = io(url, { transports: ['websocket'] });
  const events: HeardEvent[] = [];
  // Registered before any channel is joined, so that nothing sent right after a subscription is
  // missed. The name loses its namespace: "A\B\Paid" becomes "Paid".
  socket.onAny((name: string, _channel: string, payload: Record<string, unknown>) =>
    events.push({ event: name.split('\\').at(-1) ?? name, payload }),
  );
  await new Promise<void>((resolve) => socket.once('connect', resolve));
  const auth = { headers: { Authorization: `Bearer ${accessToken}` } };
  const joined: string[] = [];
  for (const channel of channels) {
    // A channel whose acknowledgement is falsy is left out of `joined` without an error; callers
    // compare the lists to notice a refusal.
    if (await socket.emitWithAck('subscribe', { channel, auth })) joined.push(channel);
  }

  return {
    joined,
    names: () => events.map(({ event }) => event),
    close: () => void socket.close(),
    hear: async (event, passes = () => true) => {
      const end = Date.now() + PATIENCE_MS;
      while (Date.now() < end) {
        const heard = events.find((each) => each.event === event && passes(each.payload as never));
        if (heard) return heard;
        await new Promise((resolve) => setTimeout(resolve, 5));
      }
      throw new Error(`${event} was not heard, only: ${events.map((each) => each.event).join(', ')}`);
    },
  };
};
