/** Gives the built page its brand's mark, and keeps the first screen from waiting for later ones. */
import { readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

const page = `${process.argv[2]}/index.html`;
const brand = process.env.BRAND || 'selvane';

const mark = await sharp(`assets/${brand}/icon.png`).resize(192).webp().toBuffer();
const html = readFileSync(page, 'utf8');
// What the features share: src/platform/code fetches it with the first of them.
const [sharedScript = '', address = ''] =
  /<script src="([^"]*__common[^"]*)" defer><\/script>/.exec(html) ?? [];

// A member's first screen needs it: it comes beside the app's own script, not after it.
const preload = JSON.stringify({ rel: 'preload', as: 'script', href: address });
const preloadForMembers = `if (localStorage.getItem('token'))
  document.head.append(Object.assign(document.createElement('link'), ${preload}))`;

const head = [
  `<meta name="shared-code" content="${address}">`,
  address && `<script>${preloadForMembers}</script>`,
  `<style>#splash { background-image: url(data:image/webp;base64,${mark.toString('base64')}) }</style>`,
];
writeFileSync(page, html.replace(sharedScript, '').replace('</head>', `${head.join('')}</head>`));
