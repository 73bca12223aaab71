/**
 * Draws every icon into PNG sheets, to look at: `npm run icons -- <folder> [name] [--blind]`.
 * Each drawing stands at its own size and enlarged, with the canvas edge and the transparent parts
 * showing; once in each theme. `name` picks icons, `--blind` leaves the names out.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';
import { build } from 'esbuild';

import type { SheetOptions } from './sheet-page';

const [folder = 'icon-sheets', pattern = ''] = process.argv
  .slice(2)
  .filter((word) => !word.startsWith('--'));
const sheetOptions: SheetOptions = { pattern, blind: process.argv.includes('--blind') };

async function main() {
  mkdirSync(folder, { recursive: true });
  const script = await bundle();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const colorScheme of ['light', 'dark'] as const) {
    const page = await browser.newPage({
      colorScheme,
      deviceScaleFactor: 2,
      viewport: { width: 1168, height: 1100 },
    });
    page.on('pageerror', (error) => console.error(error));
    await page.route('http://icons.test/', (route) =>
      route.fulfill({ contentType: 'text/html', body: '<div id="root"></div>' }),
    );
    await page.goto('http://icons.test/');
    await page.evaluate(
      (options) => Object.assign(window, { sheetOptions: options }),
      sheetOptions,
    );
    await page.addScriptTag({ content: script });
    await page.waitForSelector('.sheet');

    for (const [i, sheet] of (await page.locator('.sheet').all()).entries()) {
      await sheet.screenshot({ path: path.join(folder, `${colorScheme}-${i + 1}.png`) });
    }
    await page.close();
  }
  await browser.close();
}

async function bundle() {
  const { outputFiles } = await build({
    entryPoints: [path.join(__dirname, 'sheet-page.tsx')],
    bundle: true,
    write: false,
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    mainFields: ['browser', 'module', 'main'],
    define: {
      'process.env': '{}',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env.APP_MANIFEST': JSON.stringify('{"extra":{"settings":{}}}'),
      global: 'window',
      __DEV__: 'false',
    },
  });
  return outputFiles[0].text;
}

void main();
