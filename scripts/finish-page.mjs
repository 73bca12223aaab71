/** Gives the built page its brand's mark, and its scripts the order that suits a first screen. */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

const folder = process.argv[2];
const SCRIPTS = '/_expo/static/js/web/';
const brand = process.env.BRAND || 'selvane';

/** What a member's start can show: the frame of all screens, and the two first tabs. */
const MEMBERS_FIRST = /^(MainStack|Search|Discovery)-/;
/** A browser compiles several scripts at once, but each of them on one processor. */
const PART = 700_000;
/** Every function of such a script is compiled before it runs, and off the page's own thread. */
const COMPILE_ALL = '//# allFunctionsCalledOnLoad\n';

/** The modules of a script, each with the numbers of those that it can't do without. */
const readModules = (name) =>
  readFileSync(`${folder}${SCRIPTS}${name}`, 'utf8')
    .split(/\n(?=__[dr]\()/)
    .map((code) => {
      const [, number, list = '[]'] = /^__d\(.*\}\),(\d+),(.*)\);$/s.exec(code) ?? [];
      // What comes from a script of its own stands in `paths`, too.
      const { paths = {}, ...imports } = JSON.parse(list);
      const needs = Object.values(imports).filter((one) => !(one in paths));
      return { code, number: Number(number), needs };
    });

const names = readdirSync(folder + SCRIPTS).filter((name) => name.endsWith('.js'));
const scripts = new Map(names.map((name) => [name, readModules(name)]));
const modules = new Map([...scripts.values()].flat().map((one) => [one.number, one]));

function findNeeded(begin) {
  const needed = new Set();
  const open = [...begin];
  while (open.length) {
    const one = open.pop();
    if (!one || needed.has(one)) continue;
    needed.add(one);
    open.push(...one.needs.map((number) => modules.get(number)));
  }
  return needed;
}

/** Writes modules to scripts beside the one that they come from, and gives their addresses. */
function write(name, part, list, head = '') {
  const parts = [''];
  for (const { code } of list) {
    if (parts.at(-1).length > PART) parts.push('');
    parts.push(`${parts.pop()}${code}\n`);
  }
  return parts.map((code, i) => {
    const address = SCRIPTS + name.replace(/-(?=\w+\.js$)/, `.${part}${i}-`);
    writeFileSync(folder + address, head + code);
    return address;
  });
}

const find = (pattern) => names.find((name) => pattern.test(name));
const html = readFileSync(`${folder}/index.html`, 'utf8');
const [entryTag, entry] = /<script src="[^"]*\/(index-\w+\.js)" defer><\/script>/.exec(html);
const [sharedTag] = /<script src="[^"]*__common[^"]*" defer><\/script>/.exec(html);
const shared = find(/^__common-/);

const first = names.filter((name) => MEMBERS_FIRST.test(name));
const needed = findNeeded(first.flatMap((name) => scripts.get(name)));
const isNeeded = (module) => needed.has(module);
const entryScripts = write(entry, 'all', scripts.get(entry), COMPILE_ALL);
const firstShared = write(shared, 'first', scripts.get(shared).filter(isNeeded), COMPILE_ALL);
const laterShared = write(
  shared,
  'later',
  scripts.get(shared).filter((module) => !isNeeded(module)),
);
for (const name of [entry, shared]) rmSync(`${folder}${SCRIPTS}${name}`);

const [languages, ownLanguage] = brand === 'vindara' ? [/^fr-/, 'fr'] : [/^[a-z]{2}-/, 'en'];
const toAddresses = (list) => list.map((name) => SCRIPTS + name);

/** Runs in the page: what a first screen needs comes beside the app's own scripts, not after them. */
const preload = ([forMembers, texts, ownLanguage]) => {
  const chosen = localStorage.getItem('language') || navigator.language.slice(0, 2);
  const find = (language) => texts.find((name) => name.includes(`/${language}-`));
  const isMember = Boolean(localStorage.getItem('token'));
  for (const href of [find(chosen) ?? find(ownLanguage), ...(isMember ? forMembers : [])])
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
};
const preloaded = [
  [...firstShared, ...toAddresses(first)],
  toAddresses(names.filter((name) => languages.test(name))),
  ownLanguage,
];

const mark = await sharp(`assets/${brand}/icon.png`).resize(192).webp().toBuffer();
const head = [
  // What the features share: src/platform/code fetches it with the first of them.
  `<meta name="first-code" content="${firstShared.join(' ')}">`,
  `<meta name="later-code" content="${laterShared.join(' ')}">`,
  `<script>(${preload})(${JSON.stringify(preloaded)})</script>`,
  `<style>#splash { background-image: url(data:image/webp;base64,${mark.toString('base64')}) }</style>`,
];
writeFileSync(
  `${folder}/index.html`,
  html
    .replace(sharedTag, '')
    .replace(entryTag, entryScripts.map((src) => `<script src="${src}" defer></script>`).join(''))
    .replace('</head>', `${head.join('')}</head>`),
);
