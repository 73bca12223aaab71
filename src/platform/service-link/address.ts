import { settings } from '../settings';

/** The server that stands in for the outside services, if the build has one. */
export const serviceAddress: string | undefined = settings.standInUrl;
