/*
 * On the web the end of a closed window is told, and unmounting needs no wait.
 */
import type { WindowEnd } from './types';

export const windowEnd: WindowEnd = { isTold: true, afterUnmount: 0 };
