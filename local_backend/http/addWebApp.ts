import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { compress, encodingFor, type Encoding } from './compress';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};
const COMPRESSIBLE = new Set(['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf', '.wasm', '.ico']);

/** The headers that the README asks of every host of the app. */
const PROTECTION = {
  'Content-Security-Policy': "frame-ancestors 'none'",
  'X-Content-Type-Options': 'nosniff',
  'Referrer-Policy': 'strict-origin',
};

interface WebFile {
  path: string;
  changed: number;
  etag: string;
  bytes: Buffer;
  compressed: Partial<Record<Encoding, Promise<Buffer>>>;
}

/** Compressed files are kept: compressing takes time, and tests start many backends that serve the same app. */
const files = new Map<string, WebFile>();

/** Serves the built browser app. An address without a file is a screen of the app. */
export const addWebApp = (server: FastifyInstance, webRoot: string): void => {
  const read = async (path: string): Promise<WebFile | null> => {
    const found = await stat(path).catch(() => null);
    if (!found?.isFile()) return null;
    const known = files.get(path);
    if (known?.changed === found.mtimeMs) return known;
    const bytes = await readFile(path);
    const etag = `"${createHash('sha1').update(bytes).digest('base64url')}"`;
    const file: WebFile = { path, changed: found.mtimeMs, etag, bytes, compressed: {} };
    files.set(path, file);
    return file;
  };

  const send = async (request: FastifyRequest, reply: FastifyReply, file: WebFile) => {
    const type = extname(file.path);
    // A file whose name holds a hash of its content never changes.
    const isForever = /[.-][\da-f]{20,}\./.test(file.path);
    reply
      .type(TYPES[type] ?? 'application/octet-stream')
      .header('Cache-Control', isForever ? 'public, max-age=31536000, immutable' : 'no-cache')
      .header('ETag', file.etag)
      .header('Vary', 'Accept-Encoding')
      .headers(PROTECTION);
    if (request.headers['if-none-match'] === file.etag) return reply.status(304).send();
    const encoding = COMPRESSIBLE.has(type) ? encodingFor(request.headers['accept-encoding']) : null;
    if (!encoding) return reply.send(file.bytes);
    return reply
      .header('Content-Encoding', encoding)
      .send(await (file.compressed[encoding] ??= compress(file.bytes, encoding, 'small')));
  };

  server.get<{ Params: { '*': string } }>('/*', async (request, reply) => {
    const path = normalize(`/${request.params['*']}`);
    const file = await read(join(webRoot, path));
    if (file) return send(request, reply, file);
    // A missing file or API request gets a 404. Any other address is a screen of the app, even with a dot in it.
    if (TYPES[extname(path)] || /^\/(api|control)\//.test(path)) return reply.callNotFound();
    const app = await read(join(webRoot, 'index.html'));
    return app ? send(request, reply, app) : reply.callNotFound();
  });
};
