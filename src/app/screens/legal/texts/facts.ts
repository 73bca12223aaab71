/*
 * Holds the particulars that the legal texts insert into their sentences, so that a name or a
 * number is corrected in one place. A builder turns a brand and its site name into one flat
 * object, and is run once for each of the two brands. Both results point to the same operator and
 * host objects, so changing one of those changes the texts of both brands.
 */
import { SITE_NAMES } from '@/app/constants/links';

/** All invented: the operator puts the real ones here, and every text follows. */
const operator = {
  company: 'Exemple Rencontres',
  capital: '10\u00a0000',
  street: '1 rue de l’Exemple',
  town: '00000 Exempleville',
  registry: 'Exempleville 000 000 000',
  activityCode: '0000Z',
  vatNumber: 'FR00 000 000 000',
  representative: 'Camille Exemple',
  director: 'Dominique Modèle',
  /** Without the leading zero or the country's code. */
  phone: '1 99 00 00 00',
  phonePrice: '0,00',
};

/**
 * Follows the operator's conventions, since the notice formats both alike: numbers, the fax
 * included, lack the zero that the notice puts in front, and the capital keeps a no-break space
 * between its thousands.
 */
const host = {
  company: 'Hébergement Fictif',
  capital: '50\u00a0000',
  street: '2 avenue du Modèle',
  town: '00000 Modèlebourg',
  registry: 'Modèlebourg 000 000 001',
  activityCode: '0000Z',
  phone: '1 99 00 00 01',
  phonePrice: '0,00',
  fax: '1 99 00 00 02',
};

/**
 * Only the name, the site and what is derived from the site differ between brands; everything else
 * returned is the same for both. `site` keeps its capitals for use in sentences.
 */
function factsOf(brand: string, site: string) {
  const domain = site.toLowerCase();
  return {
    brand,
    site,
    domain,
    webHost: `www.${domain}`,
    webUrl: `https://www.${domain}`,
    contactEmail: `contact@${domain}`,
    privacyEmail: `dpo@${domain}`,
    operator,
    postalAddress: `${operator.street}, ${operator.town}`,
    host,
    bank: 'Banque Exemple',
    cardProvider: { name: 'Stripe', url: 'https://stripe.com' },
    authorityUrl: 'www.autorite-de-controle.example',
    /** The outside services whose cookies the web site sets. */
    cookieDomains: {
      signIn: 'connexion.example',
      audience: 'audience.example',
      ads: 'publicite.example',
    },
    lastUpdate: '1er décembre 2026',
  };
}

/**
 * Source of the English, Spanish and French editions of the notice.
 */
export const SELVANE = factsOf('Selvane', SITE_NAMES.selvane);
/**
 * Source of the notice's fourth edition, in French, and of the contact table.
 */
export const VINDARA = factsOf('Vindara', SITE_NAMES.vindara);

/**
 * Inferred from the builder's result, so a field added there reaches every text without a second
 * declaration. It fits `VINDARA` as well, which comes from the same function.
 */
export type Facts = typeof SELVANE;
