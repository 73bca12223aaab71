const MOST_BARS = 30;
const HEIGHT = { least: 6, flat: 12, most: 24 };

/** The heights of the bars for sound levels from 0 to 100. */
export function getBarHeights(levels: number[]): number[] {
  // The sender decides how many there are: spread into a call, they could overflow the stack.
  const lowest = levels.reduce((least, level) => Math.min(least, level), Infinity);
  const highest = levels.reduce((most, level) => Math.max(most, level), -Infinity);
  const low = Math.max(0, lowest);
  const high = Math.max(low, Math.min(100, highest));
  const count = Math.min(MOST_BARS, levels.length);
  const step = levels.length / count;

  return Array.from({ length: count }, (_, bar) => {
    if (low === high) return HEIGHT.flat;
    const part = levels.slice(Math.floor(bar * step), Math.ceil((bar + 1) * step));
    const mean = part.reduce((sum, level) => sum + level, 0) / part.length;
    const share = Math.min(1, Math.max(0, (mean - low) / (high - low)));
    return HEIGHT.least + share * (HEIGHT.most - HEIGHT.least);
  });
}
