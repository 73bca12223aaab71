import { buildWeb, checkPort, installPackages, run } from './setup.mjs';

await checkPort();
installPackages();
buildWeb();
run('npx', ['tsx', 'local-server/main.ts'], { CI: '' });
