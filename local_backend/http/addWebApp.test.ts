import { mkdtemp, mkdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createLocalBackend, type LocalBackend } from '../createLocalBackend';

const BUNDLE = 'index-0123456789abcdef0123456789abcdef.js';

let root: string;
let backend: LocalBackend;

beforeAll(async () => {
  root = await mkdtemp(join(tmpdir(), 'web-app-'));
  const webRoot = join(root, 'dist');
  await mkdir(webRoot);
  await writeFile(join(root, 'secret.txt'), 'not for the web');
  await writeFile(join(webRoot, 'index.html'), '<title>The app</title>');
  await writeFile(join(webRoot, BUNDLE), 'console.log("app");'.repeat(200));
  backend = await createLocalBackend({ webRoot, quiet: true });
});
afterAll(async () => {
  await backend.close();
  await rm(root, { recursive: true });
});

const ask = (path: string, init?: RequestInit) => fetch(`${backend.url}${path}`, init);

test('unknown pages are the app’s, unknown files and requests are not', async () => {
  expect(await (await ask('/page/login-link/abc')).text()).toContain('The app');
  expect(await (await ask('/invite/anna@charge.demo')).text()).toContain('The app');
  expect((await ask('/', { method: 'HEAD' })).status).toBe(200);
  expect((await ask('/missing.js')).status).toBe(404);
  expect((await ask('/api/v1/app/missing')).status).toBe(404);
  expect(await (await ask('/..%2fsecret.txt')).text()).not.toContain('not for the web');
});

test('a bundle is kept for good, the page is asked for again, and both travel small', async () => {
  const bundle = await ask(`/${BUNDLE}`, { headers: { 'Accept-Encoding': 'br' } });
  expect(bundle.headers.get('Cache-Control')).toContain('immutable');
  expect(bundle.headers.get('Content-Encoding')).toBe('br');
  expect(Number(bundle.headers.get('Content-Length'))).toBeLessThan(100);
  expect(await bundle.text()).toContain('console.log');

  const page = await ask('/');
  expect(page.headers.get('Cache-Control')).toBe('no-cache');
  const again = await ask('/', { headers: { 'If-None-Match': page.headers.get('ETag') ?? '' } });
  expect(again.status).toBe(304);
});

test('a browser’s question beforehand is told from a real OPTIONS request', async () => {
  const path = '/api/v1/app/session/start';
  const question = await ask(path, {
    method: 'OPTIONS',
    headers: { 'Access-Control-Request-Method': 'POST', 'Access-Control-Request-Headers': 'authorization' },
  });
  expect(question.status).toBe(204);
  expect(question.headers.get('Access-Control-Allow-Headers')).toBe('authorization');
  expect((await ask(path, { method: 'OPTIONS' })).status).toBe(401);
});
