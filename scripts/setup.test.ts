import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'programs-'));
afterAll(() => rmSync(folder, { recursive: true }));

const browser = join(folder, 'chromium');
const calls = join(folder, 'calls');

/** A program that notes how it is called. */
const install = (name: string, does = '') =>
  writeFileSync(join(folder, name), `#!/bin/sh\necho "${name} $@" >> ${calls}\n${does}\n`, {
    mode: 0o755,
  });

const PACKAGE = ['apt-get update -qq', 'apt-get install -y -qq chromium'];
const OWN = ['npx playwright install chromium'];

test.each<[string, { user: number; apt?: string; has?: string }, string, string[]]>([
  ['where one is in the path', { user: 0, apt: '', has: 'chromium' }, browser, []],
  ["for Debian's root", { user: 0, apt: `echo > ${browser}` }, browser, PACKAGE],
  [
    'for a root whose packages fail',
    { user: 0, apt: 'exit 100' },
    'undefined',
    [...PACKAGE, ...OWN],
  ],
  ['for somebody else on Debian', { user: 1000, apt: '' }, 'undefined', OWN],
  ['on another system', { user: 0 }, 'undefined', OWN],
])('the browser of the journeys %s', (_where, { user, apt, has }, path, called) => {
  for (const name of ['chromium', 'apt-get', 'calls']) rmSync(join(folder, name), { force: true });
  install('npx');
  if (apt !== undefined) install('apt-get', apt);
  if (has) writeFileSync(join(folder, has), '');

  const find = `
    import { findOrInstallBrowser } from './scripts/setup.mjs';
    process.getuid = () => ${user};
    console.error(findOrInstallBrowser());`;
  const { stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', find], {
    env: { ...process.env, CHROMIUM: '', PATH: folder },
  });
  expect(String(stderr).trim()).toBe(path);
  expect(existsSync(calls) ? readFileSync(calls, 'utf8').trim().split('\n') : []).toEqual(called);
});
