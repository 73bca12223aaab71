/*
 * Runs the request worker inside a real Redux store with the saga middleware, against a small HTTP
 * server whose reply each test chooses through `answer`. A dispatched request goes out over HTTP,
 * and its result comes back in three ways that the tests compare: the slice in the store, an event
 * on `events` and the further actions noted in `actions`. `run` ties one request to its event.
 * Store, device values and emitter are shared by all tests; only the noted actions and the time
 * limit are set back before each.
 */
import { EventEmitter, once } from 'node:events';
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { ClientConfiguration } from '../core/config';
import { sendCatchError } from '../core/error-actions';
import { http } from '../core/http';
import { getData, type RequestOptions } from '../core/request-actions';
import type { RequestKey } from '../core/request-configs';
import { resetMemberData } from '../core/state/member-data';
import { storageOver } from '../testing/device';
import { checkMaintenanceAction } from '../ui/service-actions';
import { rootReducer } from './root-reducer';
import { rootSaga } from './root-saga';

/** What the server does with the next request. */
let answer: RequestListener;
let server: Server;
const stored = new Map([
  ['token', 'the-token'],
  ['puk', 'the-puk'],
]);
const actions: UnknownAction[] = [];
const events = new EventEmitter();

const workers = createSagaMiddleware();
const store = createStore(
  rootReducer,
  applyMiddleware(workers, () => (next) => (action) => {
    // The saga middleware hands an action on before its workers see it, so a request is noted
    // ahead of the actions that it leads to, and the list can be compared in order.
    actions.push(action as UnknownAction);
    return next(action);
  }),
);

beforeAll(async () => {
  // Wrapped in a function, so that `answer` is looked up for each request and a test can change it
  // while the server runs.
  server = createServer((request, response) => answer(request, response));
  // Port 0 lets the system choose a free port, which is read from `address()` afterwards.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  ClientConfiguration.getInstance().load(
    storageOver(stored),
    { v2: url, v3: url, v3k8s: url, v4: url, mobilePayment: url },
    { xmppDomain: '', xmppPort: 0, xmppProtocol: 'ws', uniqueId: 'x', language: 'fr' },
    store.dispatch,
    {
      emit: (name, payload) => void events.emit(name, payload),
      addListener: (name, listener) => {
        events.on(name, listener);
        return { remove: () => events.off(name, listener) };
      },
    },
  );
  workers.run(rootSaga);
});
afterAll(() => {
  // `silence` leaves requests open, and `close` alone would wait for their connections to end.
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  actions.splice(0);
  // Undoes the short limit that `answerWith` sets for `silence`.
  http.defaults.timeout = 60_000;
});

const reply =
  (status: number, body: unknown): RequestListener =>
  (_request, response) => {
    response.writeHead(status, { 'Content-Type': 'application/json' });
    // A string goes out as it is though the header promises JSON, which is how a page of HTML gets
    // in place of an answer.
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  };

/** Answers nothing but the report that follows, for which later ones would wait. */
const silence: RequestListener = (request, response) => {
  if (request.url === '/error-tracking') response.end('{}');
};

function answerWith(listener: RequestListener) {
  answer = listener;
  // Only the case that waits for the limit gets a short one; the others keep a minute, so that a
  // slow machine doesn't make them time out.
  if (listener === silence) http.defaults.timeout = 300;
}

/** Runs one request to its event, and gives that event's name and payload. */
async function run(key: RequestKey, options?: RequestOptions) {
  const outcome = new Promise<[string, unknown]>((resolve) => {
    for (const name of [`${key}Success`, `${key}Fail`]) {
      // Only one of the two events comes in a run, so the other listener would stay behind;
      // clearing both names keeps them from piling up. Listening starts before the dispatch so
      // that a quick event is not missed.
      events.removeAllListeners(name);
      events.once(name, (payload) => resolve([name, payload]));
    }
  });
  store.dispatch(getData(key, options));
  const result = await outcome;
  // The worker has more to tell after the event.
  await new Promise((resolve) => setTimeout(resolve));
  return result;
}
const types = () => actions.map(({ type }) => type);

test('an answer reaches the slice, then its event, then the member', async () => {
  const body = { CONTENT: {}, success: { message: 'ticket_sent' } };
  let sent = '';
  answer = (request, response) => {
    request.on('data', (part) => (sent += part));
    // The reply waits for the end of the body, so `sent` is complete before the worker can go on.
    request.on('end', () => {
      sent = `${request.method} ${request.url} ${request.headers['x-orvane-token']} ${sent}`;
      reply(200, body)(request, response);
    });
  };
  expect(await run('ticket', { payload: { body: 'a & b' } })).toEqual(['ticketSuccess', body]);
  expect(sent).toBe('POST /tickets the-token body=a%20%26%20b');
  expect(store.getState().ticket).toMatchObject({ data: body, isFetching: false });
  expect(types()).toEqual([
    'REQUEST_API',
    'REQUEST_API_ticket_ATTEMPT',
    'REQUEST_API_ticket_SUCCESS',
    'SHOW_SUCCESS_MESSAGE',
  ]);
});

/**
 * The expected code 410 comes from the digits in `name`, not from the HTTP status: it is the same
 * for the replies with 400 and 200.
 */
const refused = { errors: [{ message: 'error_refused', name: 'ERROR_410' }] };
const invalid = 'error_invalid_response_object';

test.each<[string, RequestListener, string, number]>([
  ['the server’s own errors', reply(400, refused), 'error_refused', 410],
  ['errors in a reply that succeeded', reply(200, refused), 'error_refused', 410],
  ['a refused session', reply(401, { message: 'invalid_token' }), 'invalid_token', 0],
  ['a body that names no error', reply(403, { CONTENT: {} }), invalid, 0],
  ['a page in place of JSON', reply(200, '<html>Sign in to the Wi-Fi</html>'), invalid, 0],
  ['an error page', reply(502, '<html>Bad gateway</html>'), invalid, 0],
  ['a time-out', silence, invalid, 0],
])('a sent request fails with %s', async (_case, listener, message, errorCode) => {
  answerWith(listener);
  for (const key of ['ticket', 'updatedReferences', 'deletedAccount'] as const) {
    expect(await run(key)).toEqual([`${key}Fail`, { message, errorCode }]);
    expect(store.getState()[key]).toMatchObject({ error: message, isFetching: false });
  }
  expect(types()).toContain('SHOW_ERROR_MESSAGE');
  // A failed sending is told to the member and not reported as a caught error; for questions, the
  // next test expects the report.
  expect(types()).not.toContain('CATCH_ERROR');
  // An upload has no limit in all, but it ends, too.
  const payload = { photo: new Blob(['…']) };
  expect(await run('ticket', { payload, isForm: true })).toEqual([
    'ticketFail',
    { message, errorCode },
  ]);
});

test.each<[string, RequestListener]>([
  ['a refused session', reply(401, { message: 'invalid_token' })],
  ['a page in place of JSON', reply(200, '<html></html>')],
  ['a time-out', silence],
  ['a reply without content', reply(200, {})],
])('a question fails with %s', async (_case, listener) => {
  answerWith(listener);
  const onErrorHook = jest.fn();
  const [name] = await run('regions', {
    onErrorHook,
    // For the reply `{}` there is no `CONTENT`, so this hook throws a TypeError. An error from the
    // success hook makes the request fail just like one from the network.
    onSuccessHook: ({ CONTENT }) => CONTENT.regions.length,
  });
  expect(name).toBe('regionsFail');
  expect(onErrorHook).toHaveBeenCalledWith('', expect.any(Error));
  expect(types()).toEqual(expect.arrayContaining(['REQUEST_API_regions_FAIL', 'CATCH_ERROR']));
});

test('the message of a refused POST goes before its errors', async () => {
  answer = reply(400, { ...refused, message: 'too_many' });
  // The text comes from `message`, while the code is still taken from the first entry of `errors`,
  // 410.
  expect(await run('ticket')).toEqual(['ticketFail', { message: 'too_many', errorCode: 410 }]);
});

test('maintenance is told to the whole app, and by nothing else', async () => {
  answer = reply(503, {});
  expect(await run('regions')).toEqual(['regionsFail', { message: '', errorCode: 0 }]);
  expect(actions).toContainEqual({ type: 'UPDATE_API_ERROR', data: { error: 503 } });
  // Their events carry the usual message, but no banner is shown, since the whole app already
  // knows of the maintenance.
  for (const key of ['ticket', 'updatedReferences', 'deletedAccount'] as const)
    expect(await run(key)).toEqual([`${key}Fail`, { message: invalid, errorCode: 0 }]);
  expect(types()).not.toContain('SHOW_ERROR_MESSAGE');

  // The '0' arrives as a string and has to end as the number 0, which clears the 503 kept from
  // above.
  answer = reply(200, { CONTENT: { MAINTENANCE: '0' } });
  const told = once(events, 'checkMaintenanceSuccess');
  store.dispatch(checkMaintenanceAction(false));
  await told;
  expect(store.getState().apiError.error).toBe(0);
});

test('stored values fill the address, and another slice can take the answer', async () => {
  let path: string | undefined;
  answer = (request, response) => {
    path = request.url;
    reply(200, { CONTENT: 1 })(request, response);
  };
  // The stored `login` wins over the `pseudo` given directly, so 'nobody' becomes 'lina'. Nothing
  // is stored under `city`, so `lang` is left out and the address has no query at all.
  stored.set('login', 'lina');
  await run('filter', {
    uriVariables: { pseudo: 'nobody' },
    storeDataToUriVariants: { pseudo: 'login' },
    storeDataToUriQueries: { lang: 'city' },
    replaceReduxKey: 'geoCities',
  });
  expect(path).toBe('/filters/lina');
  expect(types()).toContain('REQUEST_API_geoCities_SUCCESS');
});

test('an answer to someone who has signed out meanwhile is not kept', async () => {
  answer = (request, response) => {
    // Dispatched from inside the server's handler, so the sign-out falls exactly between the
    // request and its answer.
    store.dispatch(resetMemberData());
    reply(200, { CONTENT: 'private' })(request, response);
  };
  store.dispatch(getData('preference'));
  // Gives the answer for `preference` time to arrive. The handler signs out during this request as
  // well, and its answer is kept nevertheless.
  await run('countries');
  expect(types()).not.toContain('REQUEST_API_preference_SUCCESS');
  // The answer is dropped, but the slice must not go on as if it were still loading.
  expect(store.getState().preference).toHaveProperty('isFetching', false);
  // What everybody shares still arrives.
  expect(types()).toContain('REQUEST_API_countries_SUCCESS');
});

test('a worker that crashes is reported, and a report that fails starts no other', async () => {
  const asked: string[] = [];
  answer = (request, response) => {
    asked.push(request.url!);
    response.end('{}');
  };
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // Serves as both hooks. Thrown from the success hook, the error makes the request fail; thrown
  // again from the error hook, it brings the worker down.
  const onErrorHook = () => {
    throw new Error('Broken');
  };
  // This request leads to two reports. The next one goes to `/error-tracking` itself, fails and
  // crashes the same way, but adds only its own call: 2 + 1 = 3.
  store.dispatch(getData('regions', { onSuccessHook: onErrorHook, onErrorHook }));
  store.dispatch(getData('errorTracking', { onSuccessHook: onErrorHook, onErrorHook }));
  // One for the failed request, one for the crashed worker.
  const reports = () => asked.filter((path) => path === '/error-tracking');
  // Each run gives the workers time for their reports. The one after the loop is there so that a
  // fourth report, if there were one, could still arrive before the count.
  while (reports().length < 3) await run('countries');
  await run('countries');
  expect(reports()).toHaveLength(3);
  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();
});

test('a report that fails is no matter for the member', async () => {
  // The server names an error of its own here, which for a request like `ticket` would be shown to
  // the member.
  answer = reply(500, { errors: [{ message: 'broken' }] });
  const failed = new Promise((resolve) => events.once('errorTrackingFail', resolve));
  store.dispatch(sendCatchError(new Error('Broken')));
  await failed;
  expect(types()).not.toContain('SHOW_ERROR_MESSAGE');
});
