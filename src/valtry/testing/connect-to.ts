import { ClientConfiguration } from '../core/config';
import { settingsFor, storageOver, type ServerAddress } from './device';

interface RunningServer extends ServerAddress {
  close: () => Promise<void>;
}

interface TestClient<Server> {
  server: Server;
  /** What the device keeps. */
  stored: Map<string, string>;
}

/** Starts a server for one test file and points the library at it. */
export function connectTo<Server extends RunningServer>(start: () => Promise<Server>) {
  const client = { stored: new Map<string, string>() } as TestClient<Server>;
  const { stored } = client;
  beforeAll(async () => {
    client.server = await start();
    ClientConfiguration.getInstance().load(
      storageOver(stored),
      ...settingsFor(client.server, 'test-device'),
      (action) => action,
      { emit() {}, addListener: () => ({ remove() {} }) },
    );
  });
  beforeEach(() => stored.clear());
  afterAll(() => client.server.close());
  return client;
}
