import { hasSecureStore } from '@/platform/storage';

import { ClientConfiguration } from '../core/config';
import { readStored } from '../core/stored-session';
import { logoutService } from './requests';

/** The secrets of a session that ended on this device, until the server knows of it. */
interface Farewell {
  token: string;
  puk: string;
}

let reading: Promise<Farewell[]> | undefined;
let saving = Promise.resolve();
const underWay = new Map<Farewell, Promise<void>>();
/** Tells the server whose push messages end. */
let device: object | undefined;

/** The one list of them, which changes in place. */
const readWaiting = (): Promise<Farewell[]> =>
  (reading ??= readStored('farewells')
    .then((text) => JSON.parse(text ?? '[]'))
    .catch(() => []));

/** Without a secure store they last as long as the page. */
function save(waiting: Farewell[]) {
  if (!hasSecureStore) return;
  const write = () => {
    const storage = ClientConfiguration.getInstance().getStorage();
    if (!waiting.length) return storage.removeItem('farewells');
    return storage.setItem('farewells', JSON.stringify(waiting));
  };
  saving = saving.then(write).catch(() => {});
}

/** Comes before the device forgets its session, so that a closed app still knows what to say. */
export async function keepFarewell() {
  const [token, puk] = await Promise.all([readStored('token'), readStored('puk')]);
  const waiting = await readWaiting();
  if (token && puk && !waiting.some((one) => one.token === token)) {
    waiting.push({ token, puk });
    save(waiting);
  }
  await saving;
}

async function tell(farewell: Farewell) {
  const present = await readStored('token');
  // A server may give a member who comes back the same session again.
  if (present !== farewell.token) {
    const { language } = ClientConfiguration.getInstance().getConfigs();
    // Whoever is signed in by now gets this device's push messages.
    const params = present ? undefined : device;
    const status = await logoutService({ ...farewell, language, params }).then(
      ({ errors }) => (errors ? 0 : 200),
      (failure) => failure.response?.status,
    );
    // Refused: the session was over already.
    if (status !== 200 && status !== 401) return;
  }
  const waiting = await readWaiting();
  waiting.splice(waiting.indexOf(farewell), 1);
  save(waiting);
  await saving;
}

/**
 * Tells the server of all sessions that ended here; those that it doesn't hear of wait for the next
 * call. What begins a new session waits for this, so that no old one ends it.
 */
export async function deliverFarewells(params = device) {
  device = params;
  const deliver = (farewell: Farewell) => {
    const delivery =
      underWay.get(farewell) ?? tell(farewell).finally(() => underWay.delete(farewell));
    underWay.set(farewell, delivery);
    return delivery;
  };
  await Promise.allSettled((await readWaiting()).map(deliver));
}
