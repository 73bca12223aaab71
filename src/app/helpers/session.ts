import { readSession } from '@dmrdev/valtry/core/stored-session';
import { storage } from '@/platform/storage';

/** Whether this device keeps a member signed in. */
export const hasSession = async () => Boolean(await readSession(storage));
