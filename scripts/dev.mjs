/** The local server beside the bundler: the page reloads with each change. */
import { spawn } from 'node:child_process';

import { installPackages } from './setup.mjs';

installPackages();
const port = process.env.PORT ?? '8080';
const env = {
  ...process.env,
  PORT: port,
  SERVER_URL: process.env.SERVER_URL ?? `http://localhost:${port}`,
  STAND_IN_URL: process.env.STAND_IN_URL ?? `http://localhost:${port}`,
  EXPO_NO_TELEMETRY: '1',
};
const start = (args) => spawn('npx', args, { stdio: 'inherit', env });
const children = [
  start(['tsx', 'watch', 'local-server/main.ts']),
  start(['expo', 'start', '--web', '--offline']),
];
for (const child of children) child.on('exit', () => children.forEach((other) => other.kill()));
