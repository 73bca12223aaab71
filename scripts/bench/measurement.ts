/** One line of what is printed; without a unit in milliseconds. */
export interface Measurement {
  name: string;
  value: number;
  unit?: string;
  /** The value should not be higher. */
  target?: number;
}

export const sort = (values: number[]) => [...values].sort((a, b) => a - b);

export const median = (values: number[]) => sort(values)[Math.floor(values.length / 2)];

/** Short times matter to a hundredth. */
const format = (value: number, unit = 'ms') =>
  `${value < 10 ? Number(value.toFixed(2)) : Math.round(value)} ${unit}`;

export function print(title: string, measurements: Measurement[]) {
  console.log(`\n${title}`);
  for (const { name, value, unit, target } of measurements) {
    const aim = target === undefined ? '' : `target ${format(target, unit)}`;
    const miss = target !== undefined && value > target ? '  TOO MUCH' : '';
    console.log(`  ${name.padEnd(44)}${format(value, unit).padStart(12)}   ${aim}${miss}`);
  }
}
