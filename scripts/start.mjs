import { buildWeb, installPackages, run } from './setup.mjs';

installPackages();
buildWeb();
run('npx', ['tsx', 'local-server/main.ts'], { CI: '' });
