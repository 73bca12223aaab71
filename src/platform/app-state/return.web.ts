/** A page that stands in sight beside another window gets only the focus back; a phone's only shows. */
export function onReturn(listener: () => void) {
  const leaving = new AbortController();
  const { signal } = leaving;
  const report = () => document.visibilityState === 'visible' && listener();
  window.addEventListener('focus', report, { signal });
  document.addEventListener('visibilitychange', report, { signal });
  return () => leaving.abort();
}
