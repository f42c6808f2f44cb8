/*
 * Carries channels and events over one Socket.IO connection, with Laravel Echo on top for channel
 * names and authorization. Nothing is opened until connect(); channels joined earlier are kept by
 * Echo and asked for then. The flag wasLost links the socket's events: a loss or failed attempt
 * sets it, and the next successful connection reports it, starts the comeback check and clears it.
 */
import Echo from 'laravel-echo';
import { io, type Socket } from 'socket.io-client';

import type { RealtimeChannel, RealtimeTransport } from './RealtimeTransport';

const RECONNECT_DELAY_MS = 1000;
const CHECK_AGAIN_MS = 5000;

/** Socket.IO in the form that the backend's broadcast service speaks. */
export class EchoTransport implements RealtimeTransport {
  /**
   * Echo holds this very object, so setHeaders replaces only the headers inside it; a new object
   * would never reach Echo.
   */
  private readonly auth: { headers: Record<string, string> } = { headers: {} };
  private readonly socket: Socket;
  private readonly echo: Echo<'socket.io'>;
  private isDebugging = false;
  private wasLost = false;
  private checkComeback?: () => Promise<void>;
  private tellListening?: (wasLost: boolean) => void;
  private nextCheck: ReturnType<typeof setTimeout> | undefined;
  private reconnection: ReturnType<typeof setTimeout> | undefined;

  constructor(endpoint: string) {
    this.socket = io(endpoint, { autoConnect: false, forceNew: true, transports: ['websocket', 'polling'] });
    this.echo = new Echo({
      broadcaster: 'socket.io',
      // Echo calls this in place of Socket.IO's own factory, so both work on the one socket made
      // above.
      client: () => this.socket,
      auth: this.auth,
      withoutInterceptors: true,
    });
    this.socket.on('connect', () => {
      this.log('connected');
      // The listener and the check need the old value of wasLost, so it is cleared last. A first
      // connection that fails once and then succeeds also reports true, because connect_error has
      // set it.
      this.tellListening?.(this.wasLost);
      if (this.wasLost) this.check();
      this.wasLost = false;
    });
    this.socket.on('disconnect', (reason) => {
      this.log(`disconnected: ${reason}`);
      clearTimeout(this.nextCheck);
      // A disconnect that the app asked for is no loss, so the next connection runs no comeback
      // check.
      this.wasLost = reason !== 'io client disconnect';
      // After any other loss the socket tries again by itself.
      if (reason === 'io server disconnect') {
        this.reconnection = setTimeout(() => this.connect(), RECONNECT_DELAY_MS);
      }
    });
    this.socket.on('connect_error', (error) => {
      this.log(`no connection: ${error.message}`);
      this.wasLost = true;
    });
    // The log leaves the channel out: an installer's is named after the charger's PIN.
    this.socket.onAny((event: string) => this.log(event));
  }

  connect(): void {
    // Active also covers a socket that is still trying to reconnect, so calling this repeatedly
    // starts nothing twice.
    if (this.socket.active) return;
    // The service forgets a connection's channels, so all are asked for anew, and nothing else that had waited is sent.
    this.socket.sendBuffer = [];
    for (const channel of Object.values(this.echo.connector.channels)) channel.subscribe();
    this.socket.connect();
  }

  disconnect(): void {
    // Without this, a reconnection already planned after a disconnect by the server would open the
    // connection again.
    clearTimeout(this.reconnection);
    this.socket.disconnect();
  }

  setHeaders(headers: Record<string, string>): void {
    this.auth.headers = headers;
    // While the connection is down nothing is sent here: connect() asks for the channels with the
    // headers that are set by then.
    if (!this.socket.connected) return;
    // The service has silently refused private channels that were asked for with an expired token.
    for (const channel of Object.values(this.echo.connector.channels)) {
      if (channel.name.startsWith('private-')) channel.subscribe();
    }
  }

  onComeback(check: () => Promise<void>): void {
    this.checkComeback = check;
  }

  onListening(listener: (wasLost: boolean) => void): void {
    this.tellListening = listener;
  }

  enableDebug(isEnabled: boolean): void {
    this.isDebugging = isEnabled;
  }

  join(channel: RealtimeChannel): void {
    this.channel(channel);
  }

  listen(channel: RealtimeChannel, event: string, handler: (payload: unknown) => void): void {
    this.channel(channel).listen(event, handler);
  }

  /**
   * Needs only the bare name, since Echo's leave covers the public and the private form of it.
   */
  leave({ name }: RealtimeChannel): void {
    this.echo.leave(name);
  }

  private check(): void {
    this.checkComeback?.().catch(() => {
      clearTimeout(this.nextCheck);
      // A failed check repeats after five seconds, but only while connected; after a loss, the
      // next connection starts it again.
      if (this.socket.connected) this.nextCheck = setTimeout(() => this.check(), CHECK_AGAIN_MS);
    });
  }

  /**
   * Echo returns the channel it already has under a name, so join and listen reach the same one.
   * It puts "private-" before private names, which is what setHeaders looks for.
   */
  private channel({ name, isPrivate }: RealtimeChannel): ReturnType<Echo<'socket.io'>['channel']> {
    return isPrivate ? this.echo.private(name) : this.echo.channel(name);
  }

  private log(text: string): void {
    if (this.isDebugging) console.log(`Realtime: ${text}`);
  }
}
