/** Controls that aren't the browser's own, by the key that presses them. Enter does all but links. */
const PRESSED_BY: Record<string, string[]> = {
  ' ': ['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

function press(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target.matches('a[href], button, input')) return;
  if (!PRESSED_BY[key]?.includes(target.getAttribute('role') ?? '')) return;
  // Or the page scrolls.
  event.preventDefault();
  if (!repeat) target.click();
}

/** The arrows lead round a row of tabs. They only move the focus: a tab may load a whole screen. */
function moveAmongTabs(event: KeyboardEvent) {
  const { target, key, altKey, metaKey } = event;
  // With those an arrow is the browser's Back or Forward.
  if (!(target instanceof HTMLElement) || altKey || metaKey) return;
  const row = target.closest('[role=tablist]');
  const tabs = [...(row?.querySelectorAll<HTMLElement>('[role=tab]') ?? [])];
  const here = tabs.indexOf(target);
  const next = { ArrowLeft: here - 1, ArrowRight: here + 1, Home: 0, End: -1 }[key];
  if (here < 0 || next === undefined) return;
  event.preventDefault();
  tabs.at(next % tabs.length)?.focus();
}

function handleKey(event: KeyboardEvent) {
  press(event);
  moveAmongTabs(event);
}

export function enableKeys() {
  window.addEventListener('keydown', handleKey, true);
  return () => window.removeEventListener('keydown', handleKey, true);
}
