import type { KeepAlive } from './types';

/** A page lives as long as its tab. */
export const HeadlessJsService: KeepAlive = { start() {}, stop() {}, listen: () => () => {} };
