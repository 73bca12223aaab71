import { serverAddress } from '../server';
import { settings } from '../settings';

// A page that names its API hosts was deployed: its own origin then has no such services.
export const serviceAddress: string | undefined = settings.prodApiV4
  ? settings.serverUrl
  : serverAddress;
