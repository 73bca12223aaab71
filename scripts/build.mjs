import { buildWeb, installPackages } from './setup.mjs';

installPackages();
buildWeb();
console.log('\nThe browser version is in dist/. RELEASE.md says what its host has to do.');
