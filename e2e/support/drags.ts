import { setTimeout } from 'node:timers/promises';

import type { Locator } from '@playwright/test';

interface Drag {
  /** How far, from the middle of the element. */
  x?: number;
  y?: number;
  /** What happens between the press and the first move, such as waiting for a long press to act. */
  afterPress?: () => Promise<unknown>;
  beforeRelease?: () => Promise<unknown>;
}

const STEPS = 12;

async function getPath(element: Locator, { x = 0, y = 0 }: Drag) {
  // A trial waits until the element stands still and nothing covers it.
  await element.hover({ trial: true });
  const box = (await element.boundingBox())!;
  return Array.from({ length: STEPS + 1 }, (_, step) => ({
    x: box.x + box.width / 2 + (x * step) / STEPS,
    y: box.y + box.height / 2 + (y * step) / STEPS,
  }));
}

/** Drags with a finger. Playwright's own touchscreen only taps. */
export async function touchDrag(element: Locator, drag: Drag) {
  const [start, ...moves] = await getPath(element, drag);
  const page = element.page();
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [start] });
  await drag.afterPress?.();
  for (const point of moves)
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
  await drag.beforeRelease?.();
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await browser.detach();
}

export async function mouseDrag(element: Locator, drag: Drag) {
  const [start, ...moves] = await getPath(element, drag);
  const { mouse } = element.page();
  await mouse.move(start.x, start.y);
  await mouse.down();
  await drag.afterPress?.();
  for (const { x, y } of moves) await mouse.move(x, y);
  await drag.beforeRelease?.();
  await mouse.up();
}

/**
 * Presses where something else may have come after the first tap. A finger doesn't wait until the
 * app has taken it in.
 */
export async function tapTwice(button: Locator) {
  const [{ x, y }] = await getPath(button, {});
  const page = button.page();
  await page.mouse.move(x, y);
  const browser = await page.context().newCDPSession(page);
  const taps = [];
  for (const type of ['mousePressed', 'mouseReleased', 'mousePressed', 'mouseReleased'] as const) {
    const act = { type, x, y, button: 'left', clickCount: 1 } as const;
    taps.push(browser.send('Input.dispatchMouseEvent', act));
    await setTimeout(60);
  }
  await Promise.all(taps);
  await browser.detach();
}
