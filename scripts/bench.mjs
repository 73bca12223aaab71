import { buildWeb, findOrInstallBrowser, installPackages, run } from './setup.mjs';

installPackages();
const CHROMIUM = findOrInstallBrowser();
const webApp = 'dist-bench';
buildWeb(webApp);
const settings = 'scripts/bench/tsconfig.json';
run('npx', ['tsx', '--tsconfig', settings, 'scripts/bench/main.ts', webApp], { CHROMIUM });
