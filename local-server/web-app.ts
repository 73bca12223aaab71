/*
 * Serves a built web app out of one folder through Fastify's not-found handler, so routes
 * registered on the server come first. A GET outside the API is mapped to a file or to index.html,
 * and the answer is then a static file, a 304, or a body packed with brotli or gzip. Packed bodies
 * are kept in memory under encoding, modification time and path, so a file with a new modification
 * time is packed again. A request that finds no file is reported through onUnknown and refused
 * with a 404.
 */
import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { isApiPath } from './http/server';
import { refusalBody } from './http/refusal';

/**
 * An extension that is missing here, such as .png, goes out through sendFile and is neither packed
 * nor tagged by send.
 */
const PACKED_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};
/** The bundler writes a hash of the content into these names. */
const HASHED = /[.-][0-9a-f]{20,}\.\w+$/;

/**
 * The keys serve twice: as the names searched for in accept-encoding and as the content-encoding
 * sent back.
 */
const packers = {
  br: (data: Buffer) =>
    promisify(brotliCompress)(data, {
      params: { [constants.BROTLI_PARAM_QUALITY]: 9, [constants.BROTLI_PARAM_LGWIN]: 22 },
    }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};

/** For all servers of this process: each journey starts one. */
const packed = new Map<string, Promise<Buffer>>();

/** The page learns that this server also stands in for the outside services. */
async function read(folder: string, file: string) {
  const data = await readFile(path.join(folder, file));
  if (file !== 'index.html') return data;
  return Buffer.from(String(data).replace('</head>', '<meta name="stand-in"></head>'));
}

/** Delivers the built app: what gets smaller is packed once, hashed files kept by browsers for good. */
export async function serveWebApp(
  app: FastifyInstance,
  folder: string,
  onUnknown: (request: string) => void,
) {
  // With serve off the plugin adds no routes, only reply.sendFile; with cacheControl off it leaves
  // the header set by send alone.
  await app.register(fastifyStatic, { root: folder, serve: false, cacheControl: false });

  const send = async (request: FastifyRequest, reply: FastifyReply, file: string) => {
    reply.header(
      'cache-control',
      HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    const type = PACKED_TYPES[path.extname(file)];
    if (!type) return reply.sendFile(file);
    const { mtimeMs } = await stat(path.join(folder, file));
    const etag = `"${mtimeMs.toString(36)}"`;
    // Set before the comparison, so that a 304 carries the same headers as the full answer.
    reply.headers({ 'content-type': type, vary: 'accept-encoding', etag });
    if (request.headers['if-none-match'] === etag) return reply.status(304).send();
    const accepted = String(request.headers['accept-encoding'] ?? '');
    // Brotli is tried first: "gzip, deflate, br" gets br although gzip is named earlier.
    const way = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    if (!way) return reply.send(await read(folder, file));
    const key = `${way} ${mtimeMs} ${folder}/${file}`;
    // The map holds the promise, not the finished buffer, so requests that arrive while a file is
    // being packed wait for the same work.
    const data = packed.get(key) ?? read(folder, file).then(packers[way]);
    packed.set(key, data);
    return reply.header('content-encoding', way).send(await data);
  };

  app.setNotFoundHandler(async (request, reply) => {
    const { pathname } = new URL(request.url, 'http://local');
    const isPage = request.method === 'GET' && !isApiPath(pathname);
    const file = isPage && (await findFile(folder, pathname));
    if (file) return send(request, reply, file);
    onUnknown(`${request.method} ${pathname}`);
    return reply.status(404).send(refusalBody(404, 'error_invalid_response_object'));
  });
}

/** Addresses of screens are no files: they all get the app's one page. */
async function findFile(folder: string, pathname: string): Promise<string | undefined> {
  // "/" becomes an empty name, which isFile turns down, so the root falls through to index.html.
  const file = path.posix.normalize(decodeURIComponent(pathname)).slice(1);
  const isFile = async (name: string) =>
    name !== '' && (await stat(path.join(folder, name)).catch(() => undefined))?.isFile();
  if (!file.startsWith('..') && (await isFile(file))) return file;
  // "/settings/profile" gets the page, while a missing "/old.js" gives undefined and so a 404
  // instead of HTML where a script is expected.
  return path.extname(file) === '' && (await isFile('index.html')) ? 'index.html' : undefined;
}
