/** 1 when a is newer, -1 when b is, 0 when both are the same; false when one is no text. */
export function versionCompare(a: unknown, b: unknown) {
  if (typeof a !== 'string' || typeof b !== 'string') return false;
  const [left, right] = [a, b].map((version) => version.split('.'));
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = parseInt(left[i] ?? '0', 10) - parseInt(right[i] ?? '0', 10);
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}
