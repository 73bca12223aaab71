import { cmToFeet } from '@dmrdev/valtry';
import { convertDistance } from '@/app/helpers/units';

/** Whole values from `min` to `max`, spread evenly over `size` points. */
export interface Track {
  min: number;
  max: number;
  size: number;
}

export const clamp = (value: number, { min, max }: Pick<Track, 'min' | 'max'>) =>
  Math.min(Math.max(value, min), max);

export const ascending = (values: number[]) => [...values].sort((a, b) => a - b);

export const offsetOf = (value: number, track: Track) =>
  (track.size * (clamp(value, track) - track.min)) / (track.max - track.min);

/** The value under a handle that was dragged so far towards the high end; it may lie off the track. */
export const valueAfter = (start: number, travel: number, { min, max, size }: Track) =>
  Math.round(start + (travel / size) * (max - min));

/** The stretches of the track that are coloured, each from one value to another. */
export function colouredParts(values: number[], { min, max }: Track, isReversed = false) {
  const [low, high] = values.length > 1 ? ascending(values) : [min, values[0]];
  if (!isReversed) return [[low, high]];
  return [...(values.length > 1 ? [[min, low]] : []), [high, max]];
}

/** A value in its unit; heights for members who know both systems get a second line. */
export const labelLines = (value: number, unit = '') => [
  convertDistance(value, unit).trim(),
  ...(unit === 'both' ? [`(${cmToFeet(value)})`] : []),
];
