import { settings } from '../settings';

// The local server marks the page that it delivers.
const isServedLocally = !settings.prodApiV4 && document.querySelector('meta[name=stand-in]');

export const serviceAddress: string | undefined =
  settings.standInUrl ?? (isServedLocally ? location.origin : undefined);

/** Whether a build can have outside services at all: a phone's may hold their own modules. */
export const canHaveServices = serviceAddress !== undefined;
