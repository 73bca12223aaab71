import { client, xml, type Client } from '@xmpp/client';

import { ClientConfiguration, getResource } from '../core/config';
import { CARBONS } from './namespaces';

/** For each step of connecting: a slow line needs many. */
export const STEP_TIMEOUT_MS = 15_000;
const FAREWELL_TIMEOUT_MS = 2_000;

export interface Credentials {
  username: string;
  password: string;
}

export function createClient(credentials: Credentials): Client {
  const configs = ClientConfiguration.getInstance().getConfigs();
  const { xmppProtocol, xmppDomain, xmppPort, deviceOS = '' } = configs;
  const created = client({
    service: `${xmppProtocol}://${xmppDomain}:${xmppPort}/xmpp-websocket`,
    domain: xmppDomain,
    resource: ['android', 'ios'].includes(deviceOS) ? getResource(configs) : undefined,
    credentials: (authenticate) => authenticate(credentials, 'PLAIN'),
    userAgent: xml('user-agent'),
    timeout: STEP_TIMEOUT_MS,
  });
  // With stream management a server holds messages for a broken line that we never resume, and
  // replays old ones. The library takes it whenever it is offered, also inside the newer sign-in.
  created.prependListener('element', (element) => {
    if (element.is('features')) element.remove('sm').remove('authentication');
  });
  // It would come back with the old password, and give up when the server stays silent.
  created.reconnect.stop();
  // What is no XML would throw out of the socket's event, where nobody catches it.
  const read = created._onData.bind(created);
  created._onData = (data) => {
    try {
      read(data);
    } catch (error) {
      created.emit('error', error as Error);
    }
  };
  return created;
}

/** As the library's `start`, which leaves a rejection unhandled when the line breaks early. */
export function signIn(attempt: Client) {
  const { service, domain } = attempt.options;
  const online = new Promise<void>((resolve, reject) => {
    attempt.on('online', resolve);
    attempt.on('error', reject);
  });
  return Promise.all([online, attempt.connect(service).then(() => attempt.open({ domain }))]);
}

export function leave(client: Client) {
  // Nothing that somebody still waits for on it will come.
  const over = new Error('The connection is over');
  client.emit('error', over);
  client.iqCaller.handlers.forEach(({ promise, reject }) => {
    // Some wait for it no more.
    promise.catch(() => {});
    reject(over);
  });
  client.timeout = FAREWELL_TIMEOUT_MS;
  // Over it is either way.
  client.stop().catch(() => {});
}

export const isRefusal = (error: unknown) => (error as Error)?.name === 'StanzaError';

/** From the answer on, whatever is sent to the member arrives here, also what other devices send. */
export async function announce(online: Client) {
  await online.send(xml('presence'));
  const enable = xml('enable', { xmlns: CARBONS });
  await online.iqCaller.request(xml('iq', { type: 'set' }, enable)).catch((error) => {
    if (!isRefusal(error)) throw error;
  });
}
