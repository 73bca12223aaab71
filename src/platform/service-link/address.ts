import { settings } from '../settings';

/** The server that stands in for the outside services, if the build has one. */
export const serviceAddress: string | undefined = settings.standInUrl;

/** Whether a build can have outside services at all: a phone's may hold their own modules. */
export const canHaveServices = true;
