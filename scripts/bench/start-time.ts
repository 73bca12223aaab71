import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Browser } from '@playwright/test';

import { CPU_SLOWED } from './page';

export interface Start {
  url: string;
  /** What is waited for. */
  testId: string;
  /** What the browser has stored, by name. */
  stored?: Record<string, string>;
}

const TIMEOUT_MS = 60_000;

/** Runs in the page, and tells the time once the element can be seen. */
const watch = ({ testId, stored = {} }: Start, listener: string) => `
  if (location.protocol !== 'about:') {
    Object.assign(localStorage, ${JSON.stringify(stored)});
    requestAnimationFrame(function look() {
      const shown = document.querySelector('[data-testid="${testId}"]')?.checkVisibility();
      if (shown) navigator.sendBeacon('${listener}/' + performance.now());
      else requestAnimationFrame(look);
    });
  }`;

/** Waits for the page's word, which comes as the path of a request. */
function listen() {
  const server = createServer();
  const time = new Promise<number>((resolve, reject) => {
    server.on('request', (request, response) => {
      response.end();
      resolve(Number(request.url?.slice(1)));
    });
    setTimeout(() => reject(new Error('The element never came')), TIMEOUT_MS).unref();
  }).finally(() => server.close());
  return new Promise<{ address: string; time: Promise<number> }>((resolve) =>
    server.listen(0, () =>
      resolve({ address: `http://localhost:${(server.address() as AddressInfo).port}`, time }),
    ),
  );
}

type DevTools = Awaited<ReturnType<Browser['newBrowserCDPSession']>>;

/** Gives orders to a page one after the other: sent at once, they overtake each other. */
async function obey(devTools: DevTools, targetId: string, orders: [string, object?][]) {
  const { sessionId } = await devTools.send('Target.attachToTarget', { targetId });
  for (const [id, [method, params]] of orders.entries()) {
    const answer = new Promise<void>((resolve) =>
      devTools.on('Target.receivedMessageFromTarget', ({ message }) => {
        if (JSON.parse(message).id === id) resolve();
      }),
    );
    const message = JSON.stringify({ id, method, params });
    await devTools.send('Target.sendMessageToTarget', { sessionId, message });
    await answer;
  }
}

/**
 * Milliseconds from the call of the address until the element can be seen, with an empty cache.
 * Playwright's own pages are watched by a debugger, which makes a start one second slower.
 */
export async function timeStart(browser: Browser, start: Start): Promise<number> {
  const { address, time } = await listen();
  const devTools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  // Whoever comes back has answered the browser's question for their position.
  await devTools.send('Browser.grantPermissions', { permissions: [], browserContextId });
  const place = { url: 'about:blank', width: 390, height: 844, browserContextId };
  const { targetId } = await devTools.send('Target.createTarget', place);
  await obey(devTools, targetId, [
    ['Emulation.setCPUThrottlingRate', { rate: CPU_SLOWED }],
    ['Page.enable'],
    ['Page.addScriptToEvaluateOnNewDocument', { source: watch(start, address) }],
    ['Page.navigate', { url: start.url }],
  ]);
  const shownAfter = await time;
  await devTools.send('Target.disposeBrowserContext', { browserContextId });
  await devTools.detach();
  return shownAfter;
}
