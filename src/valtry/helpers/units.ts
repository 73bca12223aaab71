/** How heights are shown. */
export enum LengthUnit {
  Meter = 'meter',
  Feet = 'feet',
  Both = 'both',
  Centimeter = 'cm',
}

/** How distances are shown; they are always held in kilometres. */
export enum DistanceUnit {
  Kilometer = 'km',
  Miles = 'mi',
}

const INCHES_PER_CM = 0.3937;
const MILES_PER_KM = 0.6214;

const isHeight = (cm: unknown): cm is number => typeof cm === 'number' && cm > 0;

export function cmToFeet(cm?: number | null): string {
  if (!isHeight(cm)) return "0'00''";
  const feet = (cm * INCHES_PER_CM) / 12;
  const inches = Math.round((feet % 1) * 12);
  return inches === 12 ? `${Math.floor(feet) + 1}'0''` : `${Math.floor(feet)}'${inches}''`;
}

/** 175 becomes 1m75, or 1,75 as a decimal. */
export function cmToMeter(cm?: number | null, decimal = false): string {
  if (!isHeight(cm)) return '0m';
  if (decimal) return String(cm / 100).replace('.', ',');
  const rest = cm % 100;
  return `${Math.floor(cm / 100)}m${rest ? String(rest).padStart(2, '0') : ''}`;
}

export const kmToMiles = (km?: number | null) => (km ?? 0) * MILES_PER_KM;
export const milesToKm = (miles?: number | null) => (miles ?? 0) / MILES_PER_KM;

/** Stands for the whole country. */
const ENTIRE_COUNTRY = 9999;

/** Steps of the distance slider, in kilometres, by the size class of the member's country. */
export const DISTANCES: Record<string, number[]> = {
  XS: [5, 10, 25, 50, ENTIRE_COUNTRY],
  S: [10, 25, 50, 100, ENTIRE_COUNTRY],
  M: [10, 30, 60, 120, ENTIRE_COUNTRY],
  L: [10, 40, 80, 160, ENTIRE_COUNTRY],
};

export const getDistanceSteps = (size = 'XS') => DISTANCES[size] ?? DISTANCES.XS;
export const getMinDistance = (size?: string) => getDistanceSteps(size)[0];
