export interface RealtimeChannel {
  name: string;
  isPrivate: boolean;
}

/** How events reach the client. Channels and handlers that are added while the connection is down take effect later. */
export interface RealtimeTransport {
  connect(): void;
  disconnect(): void;
  /** The headers tell the service who asks for a private channel. */
  setHeaders(headers: Record<string, string>): void;
  /** Calls `check` when a lost connection is back, again and again until it succeeds. */
  onComeback(check: () => Promise<void>): void;
  /** Runs each time that a connection stands and its channels are asked for. */
  onListening(listener: (wasLost: boolean) => void): void;
  enableDebug(isEnabled: boolean): void;
  join(channel: RealtimeChannel): void;
  listen(channel: RealtimeChannel, event: string, handler: (payload: unknown) => void): void;
  leave(channel: RealtimeChannel): void;
}
