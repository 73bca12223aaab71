import { rm } from 'node:fs/promises';

import { startApp } from '../../src/valtry/testing/member-app';
import { runStorm } from '../../src/valtry/testing/storm';
import { bundle } from './bundle';
import type { Measurement } from './measurement';

/** Each member needs a library of their own. */
function loadAnew(file: string) {
  delete require.cache[require.resolve(file)];
  return require(file);
}

/** 10,000 messages among four members under 50 faults. Only this server may hold repeats. */
export async function bench(seed: number, keepsRepeats: boolean): Promise<Measurement[]> {
  const library = await bundle('../../src/valtry/index.ts');
  const { stuck, ...places } = await runStorm({
    seed,
    messages: 10_000,
    faults: 50,
    keepsRepeats,
    startApp: (server, device) => startApp(server, device, loadAnew(library)),
  }).finally(() => rm(library));

  const count = (name: string, value: number, isFault = true) => ({
    name,
    value,
    unit: 'messages',
    ...(isFault && { target: 0 }),
  });
  return [
    ...Object.entries(places).flatMap(([place, { lost, doubled, outOfOrder }]) => [
      count(`lost at the ${place}`, lost),
      count(`doubled at the ${place}`, doubled, !(keepsRepeats && place === 'server')),
      count(`out of order at the ${place}`, outOfOrder),
    ]),
    count('stuck on "sending"', stuck),
  ];
}
