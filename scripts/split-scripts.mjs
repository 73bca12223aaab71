/** Cuts the scripts of a built page so that a first screen waits for little, and not in a queue. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const SCRIPTS = '/_expo/static/js/web/';

/** What a member's start can show: the frame of all screens, and the two first tabs. */
const MEMBERS_FIRST = ['MainStack', 'Search', 'Discovery'];
/** A browser compiles several scripts at once, but each of them on one processor. */
const PART = 700_000;
/** Every function of such a script is compiled before it runs, and off the page's own thread. */
const COMPILE_ALL = '//# allFunctionsCalledOnLoad\n';

/** A module with the numbers of those that it can't do without, or a line that starts them. */
function readModule(code) {
  if (!code.startsWith('__d(')) return { code, needs: [] };
  const [, number, list] = /^__d\(.*\}\),(\d+),(.*)\);\n?$/s.exec(code) ?? [];
  if (!number) throw new Error(`This module can't be read: ${code.slice(0, 200)}`);
  // What comes from a script of its own stands in `paths`, too.
  const { paths = {}, ...imports } = JSON.parse(list);
  const needs = Object.values(imports).filter((one) => !(one in paths));
  return { code, number: Number(number), needs };
}

const readModules = (file) =>
  readFileSync(file, 'utf8')
    .split(/\n(?=__[dr]\()/)
    .map(readModule);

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

/** Gives the addresses of the scripts by the part that they play in a start. */
export function splitScripts(folder) {
  const place = folder + SCRIPTS;
  const names = readdirSync(place).filter((name) => name.endsWith('.js'));
  const scripts = new Map(names.map((name) => [name, readModules(place + name)]));
  const modules = new Map([...scripts.values()].flat().map((one) => [one.number, one]));

  function find(pattern) {
    const name = names.find((one) => pattern.test(one));
    if (!name) throw new Error(`No script is named like ${pattern}`);
    return name;
  }

  function write(name, part, list, head = '') {
    const parts = [''];
    for (const { code } of list) {
      if (parts.at(-1).length > PART) parts.push('');
      parts.push(`${parts.pop()}${code}\n`);
    }
    return parts.map((code, i) => {
      // Browsers keep a name for good: it has to stand for this content, not for the whole script's.
      const hash = createHash('md5').update(head + code);
      const address = SCRIPTS + name.replace(/-\w+\.js$/, `.${part}${i}-${hash.digest('hex')}.js`);
      writeFileSync(folder + address, head + code);
      return address;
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
  for (const name of [entry, shared]) rmSync(place + name);
  return {
    entry: write(entry, 'all', scripts.get(entry), COMPILE_ALL),
    first: write(shared, 'first', early, COMPILE_ALL),
    later: write(shared, 'later', late),
    firstScreens: first.map((name) => SCRIPTS + name),
    languages: names.filter((name) => /^[a-z]{2}-/.test(name)).map((name) => SCRIPTS + name),
  };
}
