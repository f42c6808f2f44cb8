import { createServer } from 'node:net';

const isFree = (port: number): Promise<boolean> =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** The first free port from this one on. */
export const freePort = async (port: number): Promise<number> => ((await isFree(port)) ? port : freePort(port + 1));
