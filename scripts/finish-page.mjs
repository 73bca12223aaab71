/** Gives the built page its brand's mark, and its scripts the order that suits a first screen. */
import { readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { splitScripts } from './split-scripts.mjs';

const folder = process.argv[2];
const page = `${folder}/index.html`;
const brand = process.env.BRAND || 'selvane';

const scripts = splitScripts(folder);
const [ownLanguage, isSpoken] =
  brand === 'vindara' ? ['fr', (name) => name.includes('/fr-')] : ['en', () => true];

/** Runs in the page: what a first screen needs comes beside the app's own scripts, not after them. */
function preload(languages, ownLanguage, forMembers) {
  const find = (language) => languages.find((name) => name.includes(`/${language}-`));
  const read = (name) => {
    try {
      return localStorage.getItem(name);
    } catch {
      // Site data is blocked.
      return null;
    }
  };
  const chosen = read('language') || navigator.language.slice(0, 2);
  const isMember = Boolean(read('token'));
  for (const href of [find(chosen) ?? find(ownLanguage), ...(isMember ? forMembers : [])])
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
}
const preloaded = [
  scripts.languages.filter(isSpoken),
  ownLanguage,
  [...scripts.first, ...scripts.firstScreens],
];

const mark = await sharp(`assets/${brand}/icon.png`).resize(192).webp().toBuffer();
const head = [
  // What the features share: src/platform/code fetches it with the first of them.
  `<meta name="first-code" content="${scripts.first.join(' ')}">`,
  `<meta name="later-code" content="${scripts.later.join(' ')}">`,
  `<script>(${preload})(...${JSON.stringify(preloaded)})</script>`,
  `<style>#splash { background-image: url(data:image/webp;base64,${mark.toString('base64')}) }</style>`,
];
const html = readFileSync(page, 'utf8')
  .replace(/<script src="[^"]*\/(index|__common)-[^"]*" defer><\/script>/g, '')
  .replace('</head>', () => `${head.join('')}</head>`)
  .replace('</body>', () => {
    const tags = scripts.entry.map((src) => `<script src="${src}" defer></script>`);
    return `${tags.join('')}</body>`;
  });
writeFileSync(page, html);
