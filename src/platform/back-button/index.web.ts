const handlers: (() => boolean)[] = [];

let isPressed = false;

/** A system dialog keeps the pressing of the key to itself, an open `Modal` its release. */
function followKey({ key, type, defaultPrevented }: KeyboardEvent) {
  if (key !== 'Escape') return;
  if (type === 'keyup' && isPressed) [...handlers].reverse().some((handler) => handler());
  isPressed = type === 'keydown' && !defaultPrevented;
}

/**
 * Escape. The youngest handler is asked first; one that returns true ends it.
 * Returns the function that ends the subscription.
 */
export function onBackButton(handler: () => boolean) {
  if (handlers.push(handler) === 1) {
    window.addEventListener('keydown', followKey);
    window.addEventListener('keyup', followKey);
  }
  return () => {
    const index = handlers.indexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (handlers.length) return;
    window.removeEventListener('keydown', followKey);
    window.removeEventListener('keyup', followKey);
  };
}
