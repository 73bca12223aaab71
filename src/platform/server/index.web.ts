import { settings } from '../settings';

/** Answers for every host that the build doesn't set by itself. */
export const serverAddress = settings.serverUrl ?? location.origin;

/** Whether requests may carry a `User-Agent` of our own: a browser sends its own. */
export const canNameItself = false;
