import { spawn } from 'node:child_process';
import type { Socket } from 'node:net';

/** Starts a backend in a process of its own: a server can't run with a phone's globals. It ends when Jest does. */
const startBackend = (): Promise<string> =>
  new Promise((resolve, reject) => {
    const backend = spawn(process.execPath, ['--import=tsx', 'local_backend/main.ts', '--port=0', '--control'], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    process.once('exit', () => backend.kill());
    backend.once('exit', () => reject(new Error('The backend ended before it listened')));
    backend.stdout.setEncoding('utf8').on('data', (text: string) => {
      const port = /http:\/\/[^:]+:(\d+)/.exec(text)?.[1];
      if (!port) return;
      backend.unref();
      (backend.stdout as Socket).unref();
      resolve(`http://127.0.0.1:${port}`);
    });
  });

/** One backend for each system, as both walk at the same time, as the same driver. */
export default async function startBackends(): Promise<void> {
  const [ios, android] = await Promise.all([startBackend(), startBackend()]);
  Object.assign(process.env, { BACKEND_OF_ios: ios, BACKEND_OF_android: android });
}
