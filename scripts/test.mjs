import { buildWeb, findOrInstallBrowser, installPackages, run } from './setup.mjs';

installPackages();
const CHROMIUM = findOrInstallBrowser();
run('npx', ['jest']);
for (const BRAND of ['selvane', 'vindara']) {
  process.env.BRAND = BRAND;
  buildWeb(`dist-test/${BRAND}`);
}
run('npx', ['playwright', 'test'], { CHROMIUM });
