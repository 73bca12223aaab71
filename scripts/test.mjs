import { buildWeb, findOrInstallBrowser, installPackages, run } from './setup.mjs';

installPackages();
const CHROMIUM = findOrInstallBrowser();
run('npx', ['jest']);
for (const BRAND of ['selvane', 'vindara']) buildWeb(`dist-test/${BRAND}`, { BRAND });
run('npx', ['playwright', 'test'], { CHROMIUM });
