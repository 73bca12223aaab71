/*
 * Registers one route for each page address, and answers it with a small HTML page that has a
 * translated title and one sentence pointing to the real page.
 */
import { open } from '../http/server';
import { htmlPage } from '../lab/html';
import { inLanguage } from '../world/texts';
import type { Area } from './area';

/** The pages of the brand's web site that the app links to. */
const PAGES = {
  '/help': { en: 'Help centre', fr: 'Centre d’aide' },
  '/help/10-regles-pour-reussir-sa-rencontre': {
    en: 'Ten rules for a good meeting',
    fr: '10 règles pour réussir sa rencontre',
  },
  '/unregister/:uuid/:security': { en: 'Your opinion', fr: 'Votre avis' },
  '/cgu': { en: 'Terms of use', fr: 'Conditions générales' },
  '/legal-notices': { en: 'Legal notice', fr: 'Mentions légales' },
  '/politique-de-confidentialite': { en: 'Privacy policy', fr: 'Politique de confidentialité' },
  '/terms-of-use': { en: 'Terms of use', fr: 'Conditions générales' },
  '/privacy-policy': { en: 'Privacy policy', fr: 'Politique de confidentialité' },
  '/deeplink/:uuid/:puk/check-payment': { en: 'Pay by cheque', fr: 'Payer par chèque' },
  '/:language/terms-of-use': { en: 'Terms of use', fr: 'Conditions générales' },
  '/:language/privacy-policy': { en: 'Privacy policy', fr: 'Politique de confidentialité' },
};

/**
 * Looked up with the same language as the titles, so a language added there needs its sentence
 * here.
 */
const STANDS_IN = {
  en: 'The real page is on our web site.',
  fr: 'La vraie page se trouve sur notre site.',
};

export const webSiteArea: Area = (app, world) => {
  // The keys are route patterns, so `/deeplink/:uuid/:puk/check-payment` takes any values in those
  // places. Of the parameters only `language` is read.
  for (const [path, titles] of Object.entries(PAGES))
    app.get<{ Params: { language?: string } }>(path, open, ({ params }, reply) => {
      // A language in the path wins over the brand: `/en/terms-of-use` asks for English under
      // every brand, while `/cgu` asks for French under 'vindara' and for English elsewhere.
      const language = params.language ?? (world.brand === 'vindara' ? 'fr' : 'en');
      const title = inLanguage(titles, language);
      const text = inLanguage(STANDS_IN, language);
      return reply.type('text/html').send(htmlPage(title, `<h1>${title}</h1><p>${text}</p>`, ''));
    });
};
