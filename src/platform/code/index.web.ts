import { restartApp } from '../restart';
import type { Part } from './types';

function runScript(src: string) {
  // Not `async`: the scripts run in the order of the page, however they arrive.
  const script = Object.assign(document.createElement('script'), { src, async: false });
  return new Promise<void>((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`Network error: ${src}`));
    document.head.append(script);
  }).finally(() => script.remove());
}

const loading = new Map<Part, Promise<unknown>>();

function load(part: Part) {
  const addresses = document.querySelector<HTMLMetaElement>(`meta[name=${part}-code]`)?.content;
  const scripts = addresses?.split(' ').map(runScript) ?? [];
  return Promise.all(scripts).catch((error) => {
    loading.delete(part);
    throw error;
  });
}

function loadOnce(part: Part) {
  if (!loading.has(part)) loading.set(part, load(part));
  return loading.get(part);
}

/**
 * What later files share comes in scripts of its own (scripts/split-scripts.mjs), and has to be there
 * before any `import()` of code. The first screens get by with the first part.
 */
export async function loadSharedCode(upTo: Part = 'later') {
  await Promise.all([loadOnce('first'), upTo === 'later' && loadOnce('later')]);
}

/** The scripts that a page names itself name all others, and so are those of one version only. */
const getVersion = (page: Document) =>
  [...page.querySelectorAll('body > script[defer], meta[name$="-code"]')]
    .map((one) => one.getAttribute('src') ?? one.getAttribute('content'))
    .join();

async function isOutdated() {
  const answer = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(5_000) });
  const version = getVersion(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  return version !== '' && version !== getVersion(document);
}

/**
 * For code that a member waits for and that didn't come. An update may have taken it from the
 * server: then the page starts anew, with the new version. Else the error goes on.
 */
export async function renewOutdatedPage(error: unknown): Promise<never> {
  if (!(await isOutdated().catch(() => false))) throw error;
  restartApp();
  return new Promise(() => {});
}
