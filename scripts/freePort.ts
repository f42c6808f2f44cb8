import { createServer } from 'node:net';

const isFreeAt = (port: number, host?: string): Promise<boolean> =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen({ port, host }, () => server.close(() => resolve(true)));
  });

/** On a Mac a port can be free at all addresses and still be taken at this machine's own. */
const isFree = async (port: number): Promise<boolean> => (await isFreeAt(port)) && isFreeAt(port, '127.0.0.1');

/** The first free port from this one on. */
export const freePort = async (port: number): Promise<number> => ((await isFree(port)) ? port : freePort(port + 1));
