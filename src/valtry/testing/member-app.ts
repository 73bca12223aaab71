import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { WebSocket } from 'ws';

import { testAccounts, type TestAccount } from '../../../local-server/seed/accounts';
import type * as Library from '../index';
import { settingsFor, storageOver, type ServerAddress } from './device';

Object.assign(globalThis, { WebSocket });

function loadLibrary() {
  let library!: typeof Library;
  jest.isolateModules(() => (library = require('../index')));
  return library;
}

/** The app of one member, without its screens: a library, a store and a device of its own. */
export function startApp(server: ServerAddress, device: string, library = loadLibrary()) {
  const stored = new Map<string, string>();
  const listeners = new Map<string, Set<(payload: unknown) => void>>();
  function listen(name: string, listener: (payload: unknown) => void) {
    listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
    return { remove: () => void listeners.get(name)?.delete(listener) };
  }
  const workers = createSagaMiddleware();
  const store = createStore(library.rootReducer, applyMiddleware(workers));
  library.Vindara.load(storageOver(stored), ...settingsFor(server, device), store.dispatch, {
    emit: (name, payload) => listeners.get(name)?.forEach((listener) => listener(payload)),
    addListener: listen,
  });
  const work = workers.run(library.rootSaga);

  let underWay = 0;
  const { request, response } = library.http.interceptors;
  request.use((config) => {
    underWay++;
    return config;
  });
  response.use(
    (answer) => {
      underWay--;
      return answer;
    },
    (failure) => {
      underWay--;
      throw failure;
    },
  );

  /** Waits for something that workers bring about. */
  async function until(condition: (state: State) => unknown, milliseconds = 60_000) {
    const end = Date.now() + milliseconds;
    while (!condition(store.getState())) {
      if (Date.now() > end) throw new Error(`Never came: ${condition}`);
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
  }

  /**
   * Waits until no request is under way and the workers have done with the answers. A request or an
   * answer that a test holds back isn't waited for.
   */
  async function settle() {
    do {
      await until(() => !underWay);
      await new Promise((resolve) => setTimeout(resolve));
    } while (underWay);
  }

  return {
    library,
    stored,
    until,
    settle,
    listen,
    getState: store.getState,
    dispatch: store.dispatch,
    /** Gives the member's id once what the first screens show is there. */
    async signIn(account: TestAccount): Promise<number> {
      const { login: username, password } = testAccounts[account];
      store.dispatch(library.getSignin({ username, password }));
      await until(
        ({ signin, monprofil, messages }) =>
          signin.isConnectedInRealTime && monprofil.monprofil.uuid && messages.data.length,
      );
      return Number(stored.get('uuid'));
    },
    /** What the conversation with a partner shows, oldest first. */
    chatWith: (partner: Library.Id) =>
      [...(store.getState().cache.precacheMessageDetail[partner]?.messages ?? [])].reverse(),
    async stop() {
      // What is tried again until it succeeds would go on for as long as the server is gone.
      work.cancel();
      await library.closeXmpp();
      // The line closes in its own time, which a server that goes first would lengthen.
      await new Promise((resolve) => setTimeout(resolve, 50));
    },
  };
}

type State = ReturnType<typeof Library.rootReducer>;
export type MemberApp = ReturnType<typeof startApp>;
