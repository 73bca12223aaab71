import { existsSync } from 'node:fs';

import { buildWeb, findOrInstallBrowser, installPackages, run } from './setup.mjs';

/** `npm test -- chat` runs the journeys of that file alone; what follows is for Playwright. */
const [name, ...options] = process.argv.slice(2);
const journeys = name && `e2e/${name}.journey.ts`;
if (journeys && !existsSync(journeys)) {
  console.error(`There is no ${journeys}.`);
  process.exit(1);
}

installPackages();
const CHROMIUM = findOrInstallBrowser();
if (!journeys) run('npx', ['jest']);
for (const BRAND of ['selvane', 'vindara']) buildWeb(`dist-test/${BRAND}`, { BRAND });
run('npx', ['playwright', 'test', ...(journeys ? [journeys, ...options] : [])], { CHROMIUM });
