import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { answers } from './areas/answers';
import type { Backend } from './Backend';
import { Clock } from './Clock';
import { addControlDoor } from './control/addControlDoor';
import { addApi } from './http/addApi';
import { addWebApp } from './http/addWebApp';
import { allowOtherOrigins } from './http/allowOtherOrigins';
import { compressAnswers } from './http/compressAnswers';
import { createServer } from './http/createServer';
import { withOrigin } from './http/HERE';
import { writeLinks } from './http/writeLinks';
import { addBank } from './pages/addBank';
import { addDocuments } from './pages/addDocuments';
import { addIdentity } from './pages/addIdentity';
import { addMapStyles } from './pages/addMapStyles';
import { addNearby } from './pages/addNearby';
import { addPlanCancellation } from './pages/addPlanCancellation';
import { addPlaces } from './pages/addPlaces';
import { Broadcast } from './realtime/Broadcast';
import { createWorld } from './seeds/createWorld';
import { isInstallerName } from './world/isInstallerName';

export interface LocalBackendOptions {
  /** Any free port when 0 or missing. */
  port?: number;
  /** How much faster than life sessions, chargers and reservations run. */
  speed?: number;
  /** Answers come up to so many milliseconds late, and so not in turn, as on a poor network. */
  lateMs?: number;
  /** Opens the door below /control: for tests only. */
  control?: boolean;
  /** Folder of the built browser app, to be served from the same origin. */
  webRoot?: string;
  /** Lets phones reach it, and everybody else in this network. */
  isForNetwork?: boolean;
  now?: () => number;
  /** Doesn't print the e-mails and SMS that would have gone out. */
  quiet?: boolean;
}

export interface LocalBackend {
  url: string;
  port: number;
  close: () => Promise<void>;
}

/** An operator's backend on this machine: real HTTP, real events, state in memory. */
export const createLocalBackend = async (options: LocalBackendOptions = {}): Promise<LocalBackend> => {
  const {
    port = 0,
    speed = 1,
    lateMs = 0,
    control = false,
    webRoot,
    now,
    quiet = false,
    isForNetwork = false,
  } = options;
  const clock = new Clock(speed, now);
  const server = createServer();
  server.addHook('onSend', async (_, reply) => void reply.header('Date', new Date(clock.now()).toUTCString()));
  if (lateMs)
    server.addHook('onSend', async ({ url }) => {
      if (url.startsWith('/api')) await wait(Math.random() * lateMs);
    });
  const urlOf = () => `http://localhost:${(server.server.address() as AddressInfo | null)?.port}`;
  const print = (line: string) => quiet || console.log(withOrigin(line, urlOf()));
  const broadcast = new Broadcast(server.server, {
    userId: (authorization) => backend.world.tokens.userId(authorization),
    isInstallerName: (name) => isInstallerName(backend.world, name),
  });
  const backend: Backend = { world: createWorld(clock, print), clock, broadcast };
  const reset = () => {
    clock.clear();
    clock.speed = speed;
    broadcast.reset();
    backend.world = createWorld(clock, print);
  };

  writeLinks(server);
  if (control) addControlDoor(server, backend, reset);
  compressAnswers(server);
  allowOtherOrigins(server);
  addApi(server, backend, answers);
  addDocuments(server, backend);
  addBank(server, backend);
  addPlanCancellation(server, backend);
  addIdentity(server, backend);
  addMapStyles(server);
  addNearby(server, backend);
  addPlaces(server, backend);
  if (webRoot) addWebApp(server, webRoot);
  else server.get('/', async () => ({ name: 'Charge Demo' }));

  await server.listen({ port, host: isForNetwork ? '0.0.0.0' : '127.0.0.1' });
  return {
    url: urlOf(),
    port: Number(new URL(urlOf()).port),
    close: async () => {
      clock.stop();
      // Else a request that a test holds would keep the server open.
      server.server.closeAllConnections();
      await broadcast.close();
      await server.close();
    },
  };
};
