import { settings } from '../settings';

export const serviceAddress: string | undefined = settings.serverUrl;
