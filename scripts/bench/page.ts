import type { Browser, Page } from '@playwright/test';

import { SEEN_OFFERS } from '../../src/app/testing/seen-offers';

/** What a slow phone makes of this machine. */
export const CPU_SLOWED = 4;
const FRAME = 1000 / 60;

export async function openSlowPage(browser: Browser, baseURL: string): Promise<Page> {
  const viewport = { width: 390, height: 844 };
  const page = await browser.newPage({ baseURL, viewport, hasTouch: true, locale: 'en-GB' });
  // The compiler of these scripts wraps functions that have a name, also those that run in the page.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript((seen) => Object.assign(localStorage, seen), SEEN_OFFERS);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWED });
  return page;
}

/** Milliseconds from the tap until the tab has changed, and until its screen is painted. */
export const timeTab = (page: Page, icon: string, screen: string) =>
  page.getByTestId(icon).evaluate(async (element, screen) => {
    const tab = element.closest<HTMLElement>('[role=tab]')!;
    const nextFrame = () => new Promise(requestAnimationFrame);
    const start = performance.now();
    const timePaint = async (isThere: () => boolean | undefined) => {
      while (!isThere()) await nextFrame();
      // A frame is painted when the next one begins.
      await nextFrame();
      return performance.now() - start;
    };
    tab.click();
    const find = () => document.querySelector(`[data-testid="${screen}"]`);
    return Promise.all([
      timePaint(() => tab.ariaSelected === 'true'),
      timePaint(() => find()?.checkVisibility()),
    ]);
  }, screen);

/** Frames that were missed while a thumb drags the page down and up again. */
export async function countDroppedFrames(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  const frames = await page.evaluateHandle(() => {
    const times: number[] = [];
    const note = (time: number) => (times.push(time), requestAnimationFrame(note));
    requestAnimationFrame(note);
    return times;
  });
  for (const yDistance of [-2_000, 2_000])
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance,
      speed: 1_500,
      gestureSourceType: 'touch',
    });
  const times = await frames.jsonValue();
  await devTools.detach();
  return Math.round((times[times.length - 1] - times[0]) / FRAME) + 1 - times.length;
}

/** Bytes of code that a first visit fetches, packed as they are sent. */
export const measureCode = (page: Page) =>
  page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
