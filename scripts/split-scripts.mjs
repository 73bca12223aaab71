/** Cuts the scripts of a built page so that a first screen waits for little, and not in a queue. */
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';

import { readMap, writeMap } from './source-maps.mjs';

const SCRIPTS = '/_expo/static/js/web/';

/** What a member's start can show: the frame of all screens, and the two first tabs. */
const MEMBERS_FIRST = ['MainStack', 'Search', 'Discovery'];
/** A browser compiles several scripts at once, but each of them on one processor. */
const PART = 700_000;
/** What runs ahead of the app is there sooner. */
const AHEAD_PART = 400_000;
/** Every function of such a script is compiled before it runs, and off the page's own thread. */
const COMPILE_ALL = '//# allFunctionsCalledOnLoad\n';

/** A language as the module that `import()` expects: of anything else it copies each text. */
const toModule = (code) =>
  code.replace(/\.exports=(.*)(\}\),\d+,\[\]\);)/s, '.exports={__esModule:!0,default:$1}$2');

/** A module with the numbers of those that it can't do without, or a line that starts them. */
function readModule(code) {
  const [, started] = /^__r\((\d+)\)/.exec(code) ?? [];
  if (started) return { code, needs: [Number(started)] };
  if (!code.startsWith('__d(')) return { code, needs: [] };
  const [, number, list] = /^__d\(.*\}\),(\d+),(.*)\);\n?$/s.exec(code) ?? [];
  if (!number) throw new Error(`This module can't be read: ${code.slice(0, 200)}`);
  // What comes from a script of its own stands in `paths`, too.
  const { paths = {}, ...imports } = JSON.parse(list);
  const needs = Object.values(imports).filter((one) => !(one in paths));
  return { code, number: Number(number), needs };
}

/** The modules of a script, each with what the map tells of its lines. */
function readModules(file, map) {
  const lines = readMap(map);
  return readFileSync(file, 'utf8')
    .split(/\n(?=__[dr]\()/)
    .map((code) => ({ ...readModule(code), lines: code.split('\n').map(() => lines.shift()) }));
}

/**
 * Anybody could read the source from a map in the page's folder: they go into one beside it, and the
 * scripts don't name them.
 */
function moveMaps(place, names, maps) {
  rmSync(maps, { recursive: true, force: true });
  mkdirSync(maps);
  for (const name of names) {
    renameSync(`${place + name}.map`, `${maps}/${name}.map`);
    const script = readFileSync(place + name, 'utf8');
    writeFileSync(place + name, script.replace(/(\n\/\/# (sourceMappingURL|debugId)=.*)+$/, ''));
  }
}

/** These modules with all that they need. */
function findNeeded(open, modules) {
  const needed = new Set();
  while (open.length) {
    const one = open.pop();
    if (needed.has(one)) continue;
    needed.add(one);
    for (const number of one.needs) {
      if (!modules.has(number)) throw new Error(`Module ${number} is in no script`);
      open.push(modules.get(number));
    }
  }
  return needed;
}

/** What these lines start, each of them as soon as everything that it needs is there. */
function orderByStart(starts, modules) {
  const needs = starts.flatMap((start) => [...findNeeded([start], modules)].reverse());
  return [...new Set(needs)];
}

/** Gives the addresses of the scripts by the part that they play in a start. */
export function splitScripts(folder) {
  const place = folder + SCRIPTS;
  const maps = `${folder}-maps`;
  const names = readdirSync(place).filter((name) => name.endsWith('.js'));
  moveMaps(place, names, maps);
  const scripts = new Map(
    names.map((name) => [name, readModules(place + name, `${maps}/${name}.map`)]),
  );
  const modules = new Map([...scripts.values()].flat().map((one) => [one.number, one]));

  function find(pattern) {
    const name = names.find((one) => pattern.test(one));
    if (!name) throw new Error(`No script is named like ${pattern}`);
    return name;
  }

  function write(name, part, list, head = '', size = PART) {
    const start = () => ({ code: head, lines: head ? [[]] : [] });
    const parts = [start()];
    for (const { code, lines } of list) {
      if (parts.at(-1).code.length > size) parts.push(start());
      parts.at(-1).code += `${code}\n`;
      parts.at(-1).lines.push(...lines);
    }
    return parts.map(({ code, lines }, i) => {
      // Browsers keep a name for good: it has to stand for this content, not for the whole script's.
      const hash = createHash('md5').update(code).digest('hex');
      const script = name.replace(/-\w+\.js$/, `.${part}${i}-${hash}.js`);
      writeFileSync(place + script, code);
      writeMap(`${maps}/${script}.map`, lines);
      return SCRIPTS + script;
    });
  }

  const html = readFileSync(`${folder}/index.html`, 'utf8');
  const entry = names.find((name) => name.startsWith('index-') && html.includes(name));
  const shared = find(/^__common-/);
  const first = MEMBERS_FIRST.map((name) => find(new RegExp(`^${name}-`)));
  const needed = findNeeded(
    first.flatMap((name) => scripts.get(name)),
    modules,
  );
  const [early, late] = [true, false].map((isNeeded) =>
    scripts.get(shared).filter((module) => needed.has(module) === isNeeded),
  );
  // The last line of the entry starts the app, the others what metro.config.js runs ahead of it.
  const starts = scripts.get(entry).filter(({ number }) => number === undefined);
  const ahead = orderByStart(starts.slice(0, -1), modules);
  const rest = scripts.get(entry).filter((module) => !ahead.includes(module));
  for (const name of [entry, shared]) rmSync(place + name);
  const languages = names.filter((name) => /^[a-z]{2}-/.test(name));
  // Texts alone can't fail.
  for (const name of [entry, shared, ...languages]) rmSync(`${maps}/${name}.map`);
  for (const name of languages)
    writeFileSync(place + name, toModule(readFileSync(place + name, 'utf8')));
  return {
    entry: [
      ...write(entry, 'ahead', ahead, COMPILE_ALL, AHEAD_PART),
      ...write(entry, 'all', rest, COMPILE_ALL),
    ],
    first: write(shared, 'first', early, COMPILE_ALL),
    later: write(shared, 'later', late),
    firstScreens: first.map((name) => SCRIPTS + name),
    languages: languages.map((name) => SCRIPTS + name),
  };
}
