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

const BACK_AND_ON = { ArrowLeft: -1, ArrowRight: 1 };

/** What the arrows lead round, each with the steps of its keys. */
const ROUNDS: Record<string, { within: string; steps: Record<string, number> }> = {
  tab: { within: '[role=tablist]', steps: BACK_AND_ON },
  radio: { within: '[role=radiogroup]', steps: { ...BACK_AND_ON, ArrowUp: -1, ArrowDown: 1 } },
};

function findAll(group: Element | null, role: string) {
  const all = group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`);
  return [...(all ?? [])];
}

function goRound(event: KeyboardEvent) {
  const { target, key, altKey, metaKey } = event;
  // With those an arrow is the browser's Back or Forward.
  if (!(target instanceof HTMLElement) || altKey || metaKey) return;
  const role = target.getAttribute('role') ?? '';
  const group = ROUNDS[role] && target.closest<HTMLElement>(ROUNDS[role].within);
  if (!group) return;
  const all = findAll(group, role);
  const step = ROUNDS[role].steps[key];
  const next = step
    ? all.at((all.indexOf(target) + step) % all.length)
    : role === 'tab' && { Home: all[0], End: all.at(-1) }[key];
  if (!next) return;
  event.preventDefault();
  next.focus();
  // A tab may load a whole screen, and some lists close with the first choice.
  if (role === 'radio' && !group.dataset.closes) next.click();
}

/** Tab comes to the chosen answer of a question, and from there to what follows the answers. */
function stopOnceInEachQuestion({ key, target }: KeyboardEvent) {
  if (key !== 'Tab') return;
  for (const group of document.querySelectorAll(ROUNDS.radio.within)) {
    const answers = findAll(group, 'radio');
    const stop =
      answers.find((answer) => answer === target) ??
      answers.find(({ ariaChecked }) => ariaChecked === 'true') ??
      answers[0];
    for (const answer of answers) answer.tabIndex = answer === stop ? 0 : -1;
  }
}

function handleKey(event: KeyboardEvent) {
  press(event);
  goRound(event);
  stopOnceInEachQuestion(event);
}

export function enableKeys() {
  window.addEventListener('keydown', handleKey, true);
  return () => window.removeEventListener('keydown', handleKey, true);
}
