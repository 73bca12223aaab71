/*
 * Builds the HTTP server that the areas add their routes to. A request first has its path
 * rewritten, then passes the origin, network, maintenance and session checks, and only then is its
 * body read. Query strings, forms and multipart bodies all go through nestFields, so handlers see
 * one shape. On the way out, API answers get full picture addresses, and errors become a refusal
 * body.
 */
import multipart from '@fastify/multipart';
import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';

import type { Member } from '../world/member';
import type { Session } from '../world/sessions';
import type { World } from '../world/world';
import { nestFields, type FormRecord, type UploadedFile } from './form';
import { Refusal, refusalBody } from './refusal';

declare module 'fastify' {
  interface FastifyRequest {
    /**
     * Typed as present, but set only by signedIn; a route marked open must not count on either.
     */
    member: Member;
    session: Session;
  }
  interface FastifyContextConfig {
    /** Answered without a session. */
    open?: boolean;
  }
}

export const open = { config: { open: true } };

const API_PATH = /^\/(v2|v3|v3k8s|v4|mobile-payment)(\/|$)/;
const MAX_UPLOAD_BYTES = 30 * 1024 * 1024;

export async function createHttpServer(world: World): Promise<FastifyInstance> {
  const app = fastify({
    rewriteUrl: (request) => apiPath(request.url ?? '/'),
    routerOptions: {
      ignoreTrailingSlash: true,
      // `a[b]=1` arrives as `{ a: { b: '1' } }`. A plain name given twice keeps its last value.
      querystringParser: (text) => nestFields(new URLSearchParams(text)),
    },
    forceCloseConnections: true,
    trustProxy: true,
  });

  await app.register(multipart, { limits: { fileSize: MAX_UPLOAD_BYTES, files: 20 } });
  app.addHook('preValidation', async (request) => {
    if (request.isMultipart()) request.body = await readMultipart(request);
    // Handlers may read fields without checking for a body, even after a JSON `null`.
    request.body ??= {};
  });
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: FastifyRequest, text: string | Buffer) =>
      nestFields(new URLSearchParams(String(text))),
  );
  app.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_request: FastifyRequest, text: string | Buffer) => parseJson(String(text)),
  );

  // Must come before the hook below: hooks run in the order they are added, and a preflight
  // request carries no session, so it has to be answered first.
  allowOtherOrigins(app);
  // Only text is rewritten; picture bytes pass untouched.
  app.addHook('onSend', async (request, _reply, payload) =>
    typeof payload === 'string' && API_PATH.test(request.url)
      ? withPictureHost(payload, `${request.protocol}://${request.host}`)
      : payload,
  );
  app.addHook('onRequest', async (request, reply) => {
    const isApi = API_PATH.test(request.url);
    if (!isApi && !request.url.startsWith('/media/')) return;
    if (await world.network.fails()) {
      // Tells Fastify that no reply will follow, so the client sees a broken connection instead of
      // a status.
      reply.hijack();
      return request.raw.socket.destroy();
    }
    // Media can suffer from the bad network, but needs no session and stays up during maintenance.
    if (!isApi) return;
    if (world.maintenance && !request.url.includes('/check-maintenance')) {
      throw new Refusal(503, 'error_service_unavailable');
    }
    // A path without a route goes on to the 404 instead of getting a 401.
    if (request.routeOptions.config.open || !request.routeOptions.url) return;
    signedIn(request, world);
  });

  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    const status = error instanceof Refusal ? error.status : (error.statusCode ?? 500);
    // A refusal with 503 is deliberate and isn't logged.
    if (status >= 500 && !(error instanceof Refusal)) console.error(error);
    return reply.status(status).send(refusalBody(status, error.message));
  });
  return app;
}

/** Pictures are kept as paths; each device gets them with the host by which it reached the server. */
export const withPictureHost = (json: string, host: string) =>
  json.replaceAll('"/media/', `"${host}/media/`);

export const isApiPath = (url: string) => API_PATH.test(url);

/** The app's paths begin with `/api`; a build that maps them to hosts of their own leaves it out. */
function apiPath(url: string) {
  if (!url.startsWith('/api/')) return url;
  const rest = url.slice('/api'.length);
  // `/api/login?x=1` becomes `/v2/login?x=1`, and `/api/v3/login` becomes `/v3/login`. The query
  // is cut off for the test only, because the pattern wants a slash or the end after the version.
  return API_PATH.test(rest.split('?')[0]) ? rest : `/v2${rest}`;
}

function signedIn(request: FastifyRequest, world: World) {
  const session = world.sessionOf(request.headers);
  const member = session && world.members.get(session.uuid);
  // A session whose member is gone is refused like no session at all.
  if (!session || !member) throw new Refusal(401, 'invalid_token');
  request.session = session;
  request.member = member;
  world.seen(member);
  world.books.endDayPass(member);
}

function allowOtherOrigins(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
        'access-control-max-age': '7200',
      })
      .status(204)
      .send();
  });
}

async function readMultipart(request: FastifyRequest): Promise<FormRecord> {
  const fields: [string, string | UploadedFile][] = [];
  // Each file is read to its end before the next part is asked for; an unread file would hold up
  // the rest.
  for await (const part of request.parts()) {
    const value =
      part.type === 'file'
        ? { fileName: part.filename, mimeType: part.mimetype, data: await part.toBuffer() }
        : String(part.value);
    fields.push([part.fieldname, value]);
  }
  return nestFields(fields);
}

function parseJson(text: string): unknown {
  try {
    // An empty body counts as an empty object; broken JSON is answered with 400.
    return text === '' ? {} : JSON.parse(text);
  } catch {
    throw new Refusal(400, 'error_invalid_request');
  }
}
