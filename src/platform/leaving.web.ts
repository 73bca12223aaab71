/** Safari opens a file chooser or a page in the very moment of a press: nothing may come before. */
export const opensOnlyInPress: boolean = true;

/** One that didn't open never ends; but nobody presses anything on the page beneath an open one. */
export function onBackInApp(listener: () => void) {
  const stop = new AbortController();
  for (const press of ['pointerdown', 'keydown'])
    window.addEventListener(press, listener, { capture: true, signal: stop.signal });
  return () => stop.abort();
}
