import { expect, test, type Page } from './fixtures';
import { expectAccessible } from './steps';

/** Each page's address, with words of its very end. */
const ENDS = {
  selvane: {
    '/terms': 'to the competent court',
    '/privacy': 'unable to sign in',
    '/legal-notice': 'Fax:',
    '/term-of-use-pause-subscription': 'you accept these terms',
  },
  vindara: {
    '/terms': 'la juridiction compétente',
    '/privacy': 'peut devenir impossible',
    '/data-privacy': 'Dernière mise à jour',
    '/legal-notice': 'Fax :',
    '/term-of-use-pause-subscription': /acceptez/,
  },
};

async function readToTheEnd(page: Page, end: string | RegExp) {
  await expect(async () => {
    await page.getByTestId('legal-text').evaluate((list) => (list.scrollTop = list.scrollHeight));
    await expect(page.getByText(end).last()).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

async function follow(page: Page, link: string) {
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: link, exact: true }).first().click();
  return opened;
}

for (const brand of ['selvane', 'vindara'] as const)
  for (const colorScheme of ['light', 'dark'] as const)
    test.describe(`${brand}, ${colorScheme}`, () => {
      test.use({ brand, colorScheme });

      test('every legal page can be read to its end', async ({ begin }) => {
        const page = await begin('sara');
        for (const [address, end] of Object.entries(ENDS[brand])) {
          await page.goto(address);
          await expect(
            page.getByText(new RegExp(`Site.*${brand}.example`, 'i')).first(),
          ).toBeVisible();
          await readToTheEnd(page, end);
          if (colorScheme === 'light') await expectAccessible(page);
        }
      });
    });

test.describe('the French brand', () => {
  test.use({ brand: 'vindara' });

  test('a visitor follows the links of the terms, and goes back', async ({ page, baseURL }) => {
    await page.goto('/terms');
    await expect((await follow(page, 'ici')).getByRole('heading')).toHaveText('Mentions légales');
    await expect(await follow(page, 'vindara.example')).toHaveURL(`${baseURL}/`);
    await page.getByTestId('back-button').click();
    await expect(page.getByTestId('login-button')).toBeVisible();
  });
});

for (const [locale, heading] of [
  ['es-ES', '1. Información legal'],
  ['fr-FR', '1. Informations légales'],
  ['tr-TR', '1. Legal information'],
])
  test.describe(locale, () => {
    test.use({ locale });

    test('the terms speak the nearest language, and name their site', async ({ page, baseURL }) => {
      await page.goto('/terms');
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
      await expect(await follow(page, 'Selvane.example')).toHaveURL(`${baseURL}/`);
    });
  });
