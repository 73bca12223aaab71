/*
 * Builds the web app into one folder, adds a page with a single line of text beside it, and then
 * runs the TypeScript benchmarks on that folder. The order counts: the extra page and its script
 * are written into the folder that the app's build has to provide first.
 */
import { readFileSync, writeFileSync } from 'node:fs';

import { buildWeb, findOrInstallBrowser, installPackages, run } from './setup.mjs';

const webApp = 'dist-bench';

/** With the app's own bundler settings and page, and delivered beside it as /one-line.html. */
function buildOneLine() {
  const release = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const entry = ['--entry-file', 'scripts/bench/one-line.tsx'];
  run('npx', [
    'expo',
    'export:embed',
    ...release,
    ...entry,
    '--bundle-output',
    `${webApp}/one-line.js`,
  ]);
  const script = '<script src="/one-line.js" defer></script>';
  // The tag goes in front of the first closing body tag; a page without one would be written
  // unchanged and never load the script.
  const page = readFileSync('public/index.html', 'utf8').replace('</body>', `${script}</body>`);
  writeFileSync(`${webApp}/one-line.html`, page);
}

installPackages();
const CHROMIUM = findOrInstallBrowser();
buildWeb(webApp);
buildOneLine();
const settings = 'scripts/bench/tsconfig.json';
run('npx', ['tsx', '--tsconfig', settings, 'scripts/bench/main.ts', webApp], { CHROMIUM });
