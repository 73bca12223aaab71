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

export function enableKeys() {
  window.addEventListener('keydown', press, true);
  return () => window.removeEventListener('keydown', press, true);
}
