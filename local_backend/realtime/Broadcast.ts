import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { InstallerEvents, PublicEvents, UserEvents } from '@/backend_client';
import { withOrigin } from '../http/HERE';

interface Subscription {
  channel?: unknown;
  auth?: { headers?: { Authorization?: string } };
}

export interface Doorkeeper {
  /** The user whose valid token this is. */
  userId: (authorization: string | undefined) => number | null;
  /** Whether an installer may listen under this name. */
  isInstallerName: (name: string) => boolean;
}

/** Events are sent after the answer to the request that caused them: the app expects them in that order. */
const MS_BEHIND_THE_ANSWER = 20;

/** Realtime events over Socket.IO, in the form that Laravel Echo speaks. */
export class Broadcast {
  private readonly sockets: Server;
  private resets = 0;

  constructor(server: HttpServer, doorkeeper: Doorkeeper) {
    this.sockets = new Server(server, { cors: { origin: '*' }, serveClient: false });
    this.sockets.on('connection', (socket) => {
      socket.on('subscribe', ({ channel, auth }: Subscription = {}, acknowledge?: (hasJoined: boolean) => void) => {
        const hasJoined = typeof channel === 'string' && mayJoin(channel, auth?.headers?.Authorization, doorkeeper);
        if (hasJoined) void socket.join(channel);
        // Only tests ask whether they have joined: the app's client never hears of a refusal.
        if (typeof acknowledge === 'function') acknowledge(hasJoined);
      });
      socket.on('unsubscribe', ({ channel }: Subscription = {}) => {
        if (typeof channel === 'string') void socket.leave(channel);
      });
    });
  }

  toAll<Name extends keyof PublicEvents>(event: Name, payload: PublicEvents[Name]): void {
    this.send('locations', event, payload);
  }

  toUser<Name extends keyof UserEvents>(userId: number, event: Name, payload: UserEvents[Name]): void {
    this.send(`private-user.${userId}`, event, payload);
  }

  toInstaller<Name extends keyof InstallerEvents>(name: string, event: Name, payload: InstallerEvents[Name]): void {
    this.send(`private-bleInstaller.${name}`, event, payload);
  }

  /** Events on their way tell of a world that is gone. */
  reset(): void {
    this.resets += 1;
  }

  /** Breaks every connection; clients come back by themselves. */
  disconnectAll(): void {
    this.sockets.disconnectSockets(true);
  }

  async close(): Promise<void> {
    await this.sockets.close();
  }

  send(channel: string, event: string, payload: object): void {
    const name = event.startsWith('.') ? event.slice(1) : `App\\Events\\${event}`;
    const snapshot = JSON.stringify(payload);
    const { resets } = this;
    setTimeout(() => {
      if (resets !== this.resets) return;
      const { rooms } = this.sockets.of('/').adapter;
      for (const id of rooms.get(channel) ?? []) {
        const socket = this.sockets.of('/').sockets.get(id);
        socket?.emit(name, channel, JSON.parse(withOrigin(snapshot, `http://${socket.handshake.headers.host}`)));
      }
    }, MS_BEHIND_THE_ANSWER).unref();
  }
}

const mayJoin = (channel: string, authorization: string | undefined, doorkeeper: Doorkeeper): boolean => {
  if (!channel.startsWith('private-')) return true;
  const [, userId] = /^private-user\.(\d+)$/.exec(channel) ?? [];
  if (userId) return Number(userId) === doorkeeper.userId(authorization);
  const [, installerName] = /^private-bleInstaller\.(.+)$/.exec(channel) ?? [];
  return installerName !== undefined && doorkeeper.isInstallerName(installerName);
};
