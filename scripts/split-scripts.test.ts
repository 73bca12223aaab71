import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { addSegment, GenMapping, toEncodedMap } from '@jridgewell/gen-mapping';
import { originalPositionFor, TraceMap } from '@jridgewell/trace-mapping';

const SCRIPTS = '_expo/static/js/web';

/** Its licence takes a line of its own. */
const module = (number: number, needs: number[] = []) =>
  `__d((function(g,r,i,a,m,e,d){/*\n*/m.exports=${number}}),${number},${JSON.stringify(needs)});`;

/** Where a script gives a module's number. */
const findNumbers = (script: string) =>
  script.split('\n').flatMap((text, line) =>
    [...text.matchAll(/m\.exports=(\d+)/g)].map(({ index: column, 1: number }) => ({
      line,
      column,
      number: Number(number),
    })),
  );

/** Leads each number to the line of that number. */
function drawMap(script: string) {
  const map = new GenMapping();
  for (const { line, column, number } of findNumbers(script))
    addSegment(map, line, column, `/${number}.ts`, number, 0);
  return JSON.stringify(toEncodedMap(map));
}

const TEXTS = { bracket: '}),1,[]);' };

const folders: string[] = [];
afterAll(() => folders.forEach((folder) => rmSync(folder, { recursive: true })));

/** What a browser may keep of a build whose first tab needs these of the shared modules 1 to 3. */
function build(discoveryNeeds: number[], shared = [1, 2, 3].map((one) => module(one))) {
  const place = mkdtempSync(join(tmpdir(), 'build-'));
  folders.push(place);
  const folder = join(place, 'dist');
  const files = {
    'index-aa.js': [module(0, [20]), module(20, [21]), module(21), '__r(20);', '__r(0);'],
    'en-ee.js': [`__d((function(g,r,i,a,m,e,d){m.exports=${JSON.stringify(TEXTS)}}),30,[]);`],
    '__common-bb.js': shared,
    'MainStack-cc.js': [module(10, [1])],
    'Search-dd.js': [module(11)],
    [`Discovery-${discoveryNeeds.join('')}.js`]: [module(12, discoveryNeeds)],
  };
  mkdirSync(join(folder, SCRIPTS), { recursive: true });
  writeFileSync(join(folder, 'index.html'), '<script src="index-aa.js"></script>');
  for (const [name, lines] of Object.entries(files)) {
    const script = [...lines, `//# sourceMappingURL=/${name}.map`, '//# debugId=1'].join('\n');
    writeFileSync(join(folder, SCRIPTS, name), script);
    writeFileSync(join(folder, SCRIPTS, `${name}.map`), drawMap(script));
  }
  const split = `import { splitScripts } from './scripts/split-scripts.mjs'; splitScripts(process.argv[1]);`;
  execFileSync(process.execPath, ['--input-type=module', '-e', split, folder], { stdio: 'pipe' });
  const read = (from: string) =>
    new Map(readdirSync(from).map((name) => [name, readFileSync(join(from, name), 'utf8')]));
  return { scripts: read(join(folder, SCRIPTS)), maps: read(join(place, 'dist-maps')) };
}

test('a name stands for the same script in every build', () => {
  const [{ scripts: earlier }, { scripts: later }] = [build([1]), build([1, 2])];
  const kept = [...later].filter(([name]) => earlier.has(name));
  expect(kept.length).toBeGreaterThan(0);
  for (const [name, script] of kept) expect(script).toBe(earlier.get(name));
  const shared = [...later].filter(([name]) => name.startsWith('__common'));
  expect(shared.map(([name]) => earlier.has(name))).toEqual([false, false]);
});

/** What a script defines and starts, in its order. */
function read(scripts: Map<string, string>, part: string) {
  const steps: string[] = [];
  const module = { exports: {} };
  const define = (factory: (...names: unknown[]) => void, number: number) => {
    steps.push(`define ${number}`);
    factory(0, 0, 0, 0, module);
  };
  const [, script] = [...scripts].find(([name]) => name.includes(part))!;
  new Function('__d', '__r', script)(define, (number: number) => steps.push(`start ${number}`));
  return { steps, exports: module.exports };
}

test('what runs ahead of the app comes before it, with all that it needs', () => {
  const { scripts } = build([1]);
  expect(read(scripts, '.ahead0').steps).toEqual(['define 21', 'define 20', 'start 20']);
  expect(read(scripts, '.all0').steps).toEqual(['define 0', 'start 0']);
});

test("a language is a module's default", () => {
  expect(read(build([1]).scripts, 'en-').exports).toEqual({ __esModule: true, default: TEXTS });
});

test('a place in a script leads to its source, by a map that the page has not', () => {
  const { scripts, maps } = build([1]);
  expect([...scripts].join()).not.toMatch(/\.map|debugId/);
  const places = [...scripts].flatMap(([name, script]) =>
    findNumbers(script).map(({ line, column, number }) => {
      const map = new TraceMap(maps.get(`${name}.map`)!);
      const { source, line: found } = originalPositionFor(map, { line: line + 1, column });
      expect([source, found]).toEqual([`/${number}.ts`, number + 1]);
      return number;
    }),
  );
  expect(places.sort((a, b) => a - b)).toEqual([0, 1, 2, 3, 10, 11, 12, 20, 21]);
});

test.each([
  ["can't be read", [1], [module(1).replace(',1,', ',one,')]],
  ['is missing', [4], undefined],
])('a build stops where a module %s', (_name, needs, shared) => {
  expect(() => build(needs, shared)).toThrow(/can't be read|is in no script/);
});
