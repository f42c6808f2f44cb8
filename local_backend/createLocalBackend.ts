import type { AddressInfo } from 'node:net';
import { profileArea } from './areas/profile';
import { signInArea } from './areas/signIn';
import type { Backend } from './Backend';
import { Clock } from './Clock';
import { addControlDoor } from './control/addControlDoor';
import { addApi } from './http/addApi';
import { allowOtherOrigins } from './http/allowOtherOrigins';
import { createServer } from './http/createServer';
import { Broadcast } from './realtime/Broadcast';
import { createWorld } from './seeds/createWorld';

export interface LocalBackendOptions {
  /** 0 or none: any free port. */
  port?: number;
  /** How much faster than life sessions, chargers and reservations run. */
  speed?: number;
  /** Opens the door below /control: for tests only. */
  control?: boolean;
  /** Folder of the built browser app, to be served from the same origin. */
  webRoot?: string;
  now?: () => number;
  /** Prints no messages to users. */
  quiet?: boolean;
}

export interface LocalBackend {
  url: string;
  port: number;
  close: () => Promise<void>;
}

/** An operator's backend on this machine: real HTTP, real events, state in memory. */
export const createLocalBackend = async (options: LocalBackendOptions = {}): Promise<LocalBackend> => {
  const { port = 0, speed = 1, now, quiet = false } = options;
  const clock = new Clock(speed, now);
  const server = createServer();
  const broadcast = new Broadcast(server.server, {
    userId: (authorization) => backend.world.tokens.userId(authorization),
    isInstallerName: () => false,
  });
  const print = quiet ? () => {} : console.log;
  const backend: Backend = { world: createWorld(clock, print), clock, broadcast, url: '' };
  const reset = () => {
    clock.clear();
    clock.speed = speed;
    backend.world = createWorld(clock, print);
  };

  allowOtherOrigins(server);
  if (options.control) addControlDoor(server, backend, reset);
  addApi(server, backend, { ...signInArea, ...profileArea });
  server.get('/', async () => ({}));

  await server.listen({ port, host: '0.0.0.0' });
  const address = server.server.address() as AddressInfo;
  backend.url = `http://localhost:${address.port}`;

  return {
    url: backend.url,
    port: address.port,
    close: async () => {
      clock.stop();
      await broadcast.close();
      await server.close();
    },
  };
};
