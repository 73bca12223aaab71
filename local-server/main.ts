/*
 * Starts the local server with settings from the environment, sets the members answering once the
 * world exists, and prints the addresses and the test accounts.
 */
import { answerByThemselves } from './seed/answering';
import { startServer, testAccounts } from './start';

/**
 * Any value but exactly `vindara`, or none, gives `selvane`.
 */
const brand = process.env.BRAND === 'vindara' ? 'vindara' : 'selvane';
const port = Number(process.env.PORT ?? 8080);

void startServer({ port, brand, host: process.env.HOST || undefined }).then(({ url, world }) => {
  answerByThemselves(world);
  // In development the bundler delivers the app.
  console.log(`\n  ${process.env.APP_URL ?? url}\n  ${url}/lab  (test accounts and switches)\n`);
  for (const { login, password } of Object.values(testAccounts)) {
    console.log(`  ${login}  ${password}`);
  }
});
