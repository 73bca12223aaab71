/*
 * Two tables of French text, built as plain data when the module loads. The storage periods are
 * fixed wording, while the contact details come from `VINDARA`, so a change in the facts reaches
 * the second table and not the first. Rows carry no keys: a cell belongs to its column only
 * through its position, so each row keeps the order of its `head`.
 */
import type { LegalSectionItem } from '../../format';
import { LegalTextStyles } from '../../text-styles';
import { VINDARA } from '../facts';

/** With a soft hyphen: their column is too narrow for the words. */
const CONSENT = 'Consen\u00adtement';
/**
 * Lower-case because it stands inside a cell, in `2 ans après le …`, whereas `CONSENT` fills a
 * cell by itself. A text search for the unbroken word misses both constants, as the soft hyphen is
 * a character of the string.
 */
const REPORT = 'signale\u00adment';

/**
 * Every row has three cells: purpose, legal basis, period. Card data take two rows because both
 * the basis and the starting point differ: a single payment counts from the last sign-in, a
 * renewing subscription from its end.
 */
export const retentionTable: LegalSectionItem = {
  content: {
    kind: 'table',
    head: ['Finalité du traitement', 'Base légale', 'Durée'],
    rows: [
      ['Inscription', 'Contrat', '3 ans après la dernière connexion'],
      ['Création du profil', CONSENT, '18 mois après la dernière connexion'],
      ['Échanges entre membres', 'Contrat', 'Durée de vie du compte'],
      [
        'Conservation des données de carte après un paiement unique',
        'Intérêt légitime',
        '3 ans après la dernière connexion',
      ],
      [
        'Conservation des données de carte pour un abonnement à renouvellement automatique',
        'Contrat',
        '3 ans après son terme',
      ],
      ['Prévention de la fraude', 'Intérêt légitime', '2 ans après les faits'],
      ['Contact avec le service client', 'Contrat', '3 ans après la demande'],
      ['Signalement d’un abus', 'Intérêt légitime', `2 ans après le ${REPORT}`],
      ['Réponses aux enquêtes', CONSENT, '1 an'],
      ['Données transmises aux autorités publiques', 'Obligation légale', 'Durée fixée par la loi'],
    ],
    bodyStyle: LegalTextStyles.textBodyLeft,
    isFirstColumnWide: true,
    isLastBorderDropped: true,
  },
};

/**
 * Read once, at load. `operator` is the object that both brands share; the other two are derived
 * from this brand's own site name.
 */
const { operator, privacyEmail, webUrl } = VINDARA;

/**
 * One row of three cells. The first cell is itself an array, the postal address in three parts,
 * which explains the three opening brackets; flattening it would give five cells under three
 * heads.
 */
export const contactTable: LegalSectionItem = {
  content: {
    kind: 'table',
    head: ['Par courrier', 'Par e-mail', 'En ligne'],
    rows: [[[operator.company, operator.street, operator.town], privacyEmail, `${webUrl}/contact`]],
    bodyStyle: LegalTextStyles.textBody,
  },
};
