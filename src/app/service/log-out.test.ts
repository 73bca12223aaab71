import { waitFor } from '@testing-library/react-native';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';

import { getSignin, rootReducer, rootSaga, setAuthInfo, Vindara } from '@dmrdev/valtry';
import { queryClient } from './query-client';
import { engagement } from '@/platform/engagement';
import { deviceEvents } from '@/platform/events';
import { files } from '@/platform/files';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { SESSION_STORAGE_KEYS } from '@/platform/storage/keys';
import { syncStorage } from '@/platform/sync-storage';

import { startServer, testAccounts, type RunningServer } from '../../../local-server/start';
import { asyncLogout } from './log-out';
import { whenState } from './when-state';

let server: RunningServer;
let worker: Task;
const workers = createSagaMiddleware();
const store = createStore(rootReducer, applyMiddleware(workers));

beforeAll(async () => {
  server = await startServer();
  const at = (family: string) => `${server.url}/${family}`;
  const api = { v2: at('v2'), v3: at('v3'), v3k8s: at('v3k8s'), v4: at('v4') };
  Vindara.load(
    storage,
    { ...api, mobilePayment: at('mobile-payment') },
    {
      xmppDomain: 'localhost',
      xmppPort: server.port,
      xmppProtocol: 'ws',
      uniqueId: 'test',
      language: 'en',
    },
    store.dispatch,
    deviceEvents,
  );
  worker = workers.run(rootSaga);
});
afterAll(() => {
  worker.cancel();
  return server.close();
});

async function signIn() {
  const { login: username, password } = testAccounts.adam;
  store.dispatch(getSignin({ username, password }));
  await whenState(store, ({ signin }) => Boolean(signin.signin?.token));
  const { uuid, token, puk } = store.getState().signin.signin!;
  store.dispatch(setAuthInfo({ uuid, token, puk }));
  await whenState(store, ({ monprofil }) => Boolean(monprofil.monprofil.uuid));
  return { 'x-orvane-token': token!, 'x-orvane-puk': puk! };
}

test('nothing of the member stays, whatever fails on the way', async () => {
  const session = await signIn();
  const isKnown = () => server.world.sessionOf(session) !== undefined;
  expect(isKnown()).toBe(true);
  await storage.setItem('fcmToken', 'push');
  await storage.setItem('phone_number_request_time_edit_phone', '+33612345678');
  await storage.setItem('countDownAudioCall', '{"idYou":7}');
  syncStorage.setItem('boostPagerHeight', '90');
  queryClient.setQueryData(['profile', 7], { name: 'Layla' });
  jest.spyOn(push, 'clearNotifications').mockRejectedValueOnce(new Error('no tray'));
  jest.spyOn(engagement, 'saveProfile').mockReturnValue(new Promise(() => {}));
  jest.spyOn(console, 'warn').mockImplementation();
  const copies = [
    'ImagePicker/a.jpg',
    'ImageManipulator/b.jpg',
    'VisionCamera_1.jpg',
    'picture-1.jpg',
  ];
  jest.spyOn(files, 'listCache').mockResolvedValue([...copies, 'fonts/c.ttf']);
  const deleted = jest.spyOn(files, 'deleteFromCache').mockResolvedValue();

  await asyncLogout(store.dispatch);

  expect(store.getState().auth).toEqual({ token: '', puk: '', uuid: null });
  expect(deleted.mock.calls.flat()).toEqual(copies);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  for (const key of SESSION_STORAGE_KEYS) expect(await storage.getItem(key)).toBeNull();
  expect(syncStorage.getItem('boostPagerHeight')).toBeNull();
  // The device goes on getting its messages under the same name.
  expect(await storage.getItem('fcmToken')).toBe('push');
  await waitFor(() => expect(isKnown()).toBe(false), { timeout: 60_000 });
  await whenState(store, ({ monprofil }) => !monprofil.monprofil.uuid);
});
