import { channels } from '@/app/theme/rgba';

export { randomGadientColor } from '@dmrdev/valtry/helpers/random';
export { hex2rgba } from '@/app/theme/rgba';

// No screen uses this at the moment.

/** `count` colours that lead from one colour to the other, both included. */
export function splitGradient(from: string, to: string, count: number) {
  if (![from, to].every((colour) => /^#?[\da-f]{6}$/i.test(colour))) return [];
  const [start, end] = [from, to].map((colour) => channels(colour.replace('#', '')));
  return Array.from({ length: count }, (_, i) => {
    const t = count > 1 ? i / (count - 1) : 0;
    const mixed = start.map((value, c) => Math.round(value * (1 - t) + end[c] * t));
    return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
  });
}
