import { settings } from '../settings';

/** Answers for every host that the build doesn't set by itself. */
export const serverAddress = settings.serverUrl ?? settings.webUrl ?? 'http://localhost:8080';

/** Whether requests may carry a `User-Agent` of our own. */
export const canNameItself = true;
