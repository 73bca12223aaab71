import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { rootReducer, rootSaga, Vindara, type EnvironmentProfile } from '@dmrdev/valtry';
import { deviceEvents } from '@/platform/events';
import { storage } from '@/platform/storage';

import { isSelvane } from '../constants/brand';

/** Types only: actions carry messages and tokens. */
const logActions: Middleware = () => (next) => (action) => {
  // eslint-disable-next-line no-console
  console.log((action as { type: string }).type);
  return next(action);
};

/** The workers start with the first action: a visitor's first screen is there before. */
function startWith(begin: () => void): Middleware {
  let hasStarted = false;
  return () => (next) => (action) => {
    if (!hasStarted) begin();
    hasStarted = true;
    return next(action);
  };
}

/** The store of this launch, with the library and its workers running on it. */
export function configureApplicationStore(configuration: EnvironmentProfile, isLogging = false) {
  const workers = createSagaMiddleware();
  const appStore = createStore(
    rootReducer,
    applyMiddleware(
      startWith(() => workers.run(rootSaga)),
      workers,
      ...(isLogging ? [logActions] : []),
    ),
  );
  const { api, Configs, mode } = configuration;
  const clientSettings = { ...Configs, appname: isSelvane ? 'Selvane' : 'Vindara', mode };
  Vindara.load(storage, api, clientSettings, appStore.dispatch, deviceEvents);
  return { appStore };
}
