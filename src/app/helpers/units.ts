import { cmToFeet, cmToMeter, kmToMiles } from '@dmrdev/valtry';

/** A height in centimetres or a distance in kilometres, in the member's unit. */
export function convertDistance(value: number | undefined, unit: string) {
  if (unit === 'meter' || unit === 'both') return cmToMeter(value);
  if (unit === 'feet') return cmToFeet(value);
  if (unit === 'mi') return `${Math.round(kmToMiles(value))} mi`;
  return `${value} ${unit}`;
}
