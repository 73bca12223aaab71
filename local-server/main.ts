import { startServer, testAccounts } from './start';

const brand = process.env.BRAND === 'vindara' ? 'vindara' : 'selvane';

void startServer({ port: Number(process.env.PORT ?? 8080), brand }).then(({ url }) => {
  console.log(`\n  ${url}\n  ${url}/lab  (test accounts and switches)\n`);
  for (const { login, password } of Object.values(testAccounts)) {
    console.log(`  ${login}  ${password}`);
  }
});
