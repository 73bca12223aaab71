/**
 * Turns the row of categories like a ring until the chosen one stands second, so that its
 * neighbours show on both sides.
 */
export function turnToSecond<Id>(ids: readonly Id[], chosen: Id | undefined): Id[] {
  const index = ids.findIndex((id) => id === chosen);
  if (index < 0 || ids.length < 2) return [...ids];
  const start = (index - 1 + ids.length) % ids.length;
  return [...ids.slice(start), ...ids.slice(0, start)];
}
