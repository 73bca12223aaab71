/** Nothing waits longer, however busy the device is. */
const AT_THE_LATEST = 1000;

/** Runs what can wait once there is nothing more urgent to do, such as drawing the first screen. */
export function whenIdle(task: () => void) {
  // Some browsers lack it.
  if (typeof requestIdleCallback === 'function')
    requestIdleCallback(task, { timeout: AT_THE_LATEST });
  else setTimeout(task);
}
