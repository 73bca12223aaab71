/** The local server beside the bundler: the page reloads with each change. */
import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';

import { installPackages } from './setup.mjs';

installPackages();
const port = process.env.PORT ?? '8080';
const env = {
  ...process.env,
  PORT: port,
  APP_URL: 'http://localhost:8081',
  SERVER_URL: process.env.SERVER_URL ?? `http://localhost:${port}`,
  STAND_IN_URL: process.env.STAND_IN_URL ?? `http://localhost:${port}`,
  EXPO_NO_TELEMETRY: '1',
};
const { resolve } = createRequire(import.meta.url);
// Not by `npx`: that would end alone, and leave the server on its port.
const start = (program, ...args) =>
  spawn(process.execPath, [resolve(program), ...args], { stdio: 'inherit', env });
const children = [
  start('tsx/cli', 'watch', 'local-server/main.ts'),
  start('expo/bin/cli', 'start', '--web', '--offline'),
];
for (const child of children) child.on('exit', () => children.forEach((other) => other.kill()));
