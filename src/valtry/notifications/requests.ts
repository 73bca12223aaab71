import { ENDPOINTS } from '../core/endpoints';
import { fold, send } from '../core/factory';
import { readStored } from '../core/stored-session';

/** Registers the device for push messages. */
export async function updateNotifier(device: object) {
  const consentUuid = (await readStored('consentUuid')) || undefined;
  return send(ENDPOINTS.AUTH.NOTIFIER, { form: { ...device, consentUuid } }).catch(fold);
}
