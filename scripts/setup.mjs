/** What the commands need before anything is installed: only Node's own modules here. */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

export function run(command, args, extra = {}) {
  const { status, error } = spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...env, ...extra },
    shell: process.platform === 'win32',
  });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

/** Before minutes of building: says so, and ends, where the local server will find its port taken. */
export async function checkPort({ PORT = '8080', HOST } = process.env) {
  const server = createServer();
  const problem = await new Promise((resolve) => {
    server.once('error', resolve).listen(Number(PORT), HOST || '127.0.0.1', () => resolve());
  });
  server.close();
  if (!problem) return;
  console.error(`Port ${PORT} can't be used (${problem.code}). Take another: PORT=8090 npm start`);
  process.exit(1);
}

/** Installs the packages when they are missing or older than the list of them. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs)
    return;
  console.log('Installing the packages …');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

export function buildWeb(folder = 'dist', settings = {}) {
  const output = ['--output-dir', folder, '--source-maps'];
  run('npx', ['expo', 'export', '--platform', 'web', ...output], settings);
  run('node', ['scripts/finish-page.mjs', folder], settings);
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findProgram(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

const findBrowser = () => process.env.CHROMIUM || findProgram(...BROWSERS);

/** On Debian as root. Its Chromium brings the libraries that it needs. */
function installPackagedBrowser() {
  if (process.getuid?.() !== 0 || !findProgram('apt-get')) return undefined;
  console.log('Installing Chromium …');
  const settings = {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  spawnSync('apt-get', ['update', '-qq'], settings);
  spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], settings);
  return findBrowser();
}

/** The path of a Chromium for the journeys, or none: then Playwright has one of its own. */
export function findOrInstallBrowser() {
  const found = findBrowser() ?? installPackagedBrowser();
  if (!found) run('npx', ['playwright', 'install', 'chromium']);
  return found;
}
