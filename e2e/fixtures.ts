import { existsSync } from 'node:fs';

import { test as base, expect, type BrowserContext, type Page } from '@playwright/test';

import {
  startServer,
  testAccounts,
  type RunningServer,
  type TestAccount,
} from '../local-server/start';
import { Faults } from './support/faults';
import { knowOffers } from './support/known-device';

type Brand = 'selvane' | 'vindara';

/** A test account, or the number of any member. */
type Who = TestAccount | number;

interface Fixtures {
  brand: Brand;
  /** The tutorial and the app's other offers come up, as on a new device. */
  showsOffers: boolean;
  /** A world of its own for each journey. */
  server: RunningServer;
  /** What went wrong along the way. Whatever wasn't allowed fails the journey at its end. */
  faults: Faults;
  /** A further browser, in which nobody is signed in. */
  newDevice: () => Promise<Page>;
  /**
   * Opens the app signed in, without the form. The first member of a journey gets `page`, each
   * further one a browser of their own.
   */
  begin: (who: Who, address?: string) => Promise<Page>;
}

export const test = base.extend<Fixtures>({
  brand: ['selvane', { option: true }],
  showsOffers: [false, { option: true }],
  server: async ({ brand }, use) => {
    const webApp = `dist-test/${brand}`;
    if (!existsSync(webApp)) throw new Error(`The app isn't built to ${webApp}`);
    const server = await startServer({ brand, webApp });
    await use(server);
    await server.close();
  },
  baseURL: async ({ server }, use) => use(server.url),
  faults: async ({ server }, use) => {
    const faults = new Faults();
    await use(faults);
    for (const request of server.unknownRequests) faults.add(`No route for ${request}`);
    expect(faults.unexpected, 'faults along the way').toEqual([]);
  },
  context: async ({ context, faults, showsOffers }, use) => {
    if (!showsOffers) await knowOffers(context);
    await faults.watch(context);
    await use(context);
  },
  newDevice: async ({ browser, faults, showsOffers }, use) => {
    const devices: BrowserContext[] = [];
    await use(async () => {
      const context = await browser.newContext();
      devices.push(context);
      if (!showsOffers) await knowOffers(context);
      await faults.watch(context);
      return context.newPage();
    });
    await Promise.all(devices.map((context) => context.close()));
  },
  begin: async ({ page, newDevice, server }, use) => {
    const untaken = [page];
    await use(async (who, address = '/discovery') => {
      const own = untaken.pop() ?? (await newDevice());
      // An open app would start anew, as another tab does when somebody else signs in.
      await own.goto('about:blank');
      await keepSession(own, server, who);
      await own.goto(address);
      return own;
    });
  },
});

/** Leaves in the browser what a sign-in of an earlier day would have left. */
function keepSession(page: Page, { world, url }: RunningServer, who: Who) {
  const member =
    typeof who === 'number' ? world.members.get(who) : world.memberByLogin(testAccounts[who].login);
  if (!member) throw new Error(`There is no member ${who}`);
  const { uuid, puk, token } = world.sessions.open(member.uuid, member.puk);
  const localStorage = Object.entries({ uuid, puk, token, entity: member.entity }).map(
    ([name, value]) => ({ name, value: String(value) }),
  );
  return page.context().setStorageState({ cookies: [], origins: [{ origin: url, localStorage }] });
}

export { expect, testAccounts, type Page };
