import { test as base, type Page } from '@playwright/test';

import { startServer, testAccounts, type RunningServer } from '../local-server/start';

type Brand = 'selvane' | 'vindara';

interface Fixtures {
  brand: Brand;
  /** A world of its own for each journey. */
  server: RunningServer;
}

export const test = base.extend<Fixtures>({
  brand: ['selvane', { option: true }],
  server: async ({ brand }, use) => {
    const server = await startServer({ brand, webApp: `dist-test/${brand}` });
    await use(server);
    await server.close();
  },
  baseURL: async ({ server }, use) => use(server.url),
});

export { expect } from '@playwright/test';
export { testAccounts, type Page };
