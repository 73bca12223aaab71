import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { FAKE_MEDIA } from './e2e/support/fake-media';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  // Only there for what hangs: a busy machine takes its time.
  timeout: 300_000,
  expect: { timeout: 90_000 },
  forbidOnly: Boolean(process.env.CI),
  // A journey that passes only the second time is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // A journey keeps two processors busy: its browsers, and the server.
  workers: Math.ceil(availableParallelism() / 2),
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/Paris',
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--disable-gpu', ...FAKE_MEDIA],
    },
  },
});
