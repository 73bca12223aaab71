/** What is said of a failure for which the server has no words. */
export const TRY_AGAIN = 'error_try_again';

type Tell = (error?: string) => void;

const senders = new WeakMap<object, Tell>();

/**
 * Calls back once, when the request of this very action has ended: with a failure's text, an empty
 * text, or nothing where only the slice knows. Ask before the action is sent.
 */
export const onOutcome = (action: object, tell: Tell) => void senders.set(action, tell);

/** Tells whoever sent the action how it went; only the first word counts. */
export function tellOutcome(action: object, error?: string) {
  const tell = senders.get(action);
  senders.delete(action);
  tell?.(error);
}
