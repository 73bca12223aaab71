/** The passages in which the two brands' French terms differ. */
import type { LegalSectionItem } from '../../format';
import { SELVANE, VINDARA } from '../facts';
import { titled } from '../writing';

export interface BrandPassages {
  /** Stands where a sentence points to another page. */
  here: string;
  cardProvider: string;
  /** Each of these three is a whole sentence with a blank in front, or nothing. */
  legalNotice: string;
  freeForWomen: string;
  privacyPolicy: string;
  freeFeatures: string[];
  paidFeatures: string[];
  addOns: LegalSectionItem[];
}

const FREE = [
  'Création d’un Profil personnel',
  'Ajout de photos, floutées si le Membre le souhaite',
  'Consultation des profils recommandés',
  'Recherche par âge et par pays',
  'Réception d’invitations',
  'Envoi d’un nombre limité d’invitations',
  'Blocage et signalement d’un Membre',
];

const PAID = [
  'Envoi d’invitations sans limite',
  'Message personnel joint à une invitation',
  'Échange de messages sans limite',
  'Envoi de messages vocaux',
  'Appels audio avec l’accord des deux Membres',
  'Filtres de recherche avancés',
  'Liste des visiteurs du profil',
  'Accusés de lecture',
];

/** The screen shows this address as the word "ici". */
const noticePage = `${VINDARA.webUrl}/legal-notices`;

export const vindaraPassages: BrandPassages = {
  here: noticePage,
  legalNotice: ` Les mentions légales se trouvent ${noticePage}.`,
  freeForWomen: '',
  // Its "ici" would look like the links of the other sentences, and lead nowhere.
  privacyPolicy: '',
  cardProvider: VINDARA.cardProvider.name,
  freeFeatures: FREE,
  paidFeatures: PAID,
  addOns: [
    titled(
      '6.3. Options complémentaires',
      'Le Membre peut acheter des options à l’unité ou pour une durée limitée : mise en avant du profil, super invitation, seconde chance, mode incognito. Leur contenu, leur durée et leur prix sont affichés avant l’achat. Une option est personnelle et ne peut être ni cédée ni échangée.',
    ),
  ],
};

const selvaneFree = [
  ...FREE,
  'Suggestion quotidienne d’un profil',
  'Désignation d’un chaperon',
  'Accès au service client',
];

export const selvanePassages: BrandPassages = {
  here: 'ici',
  legalNotice: '',
  freeForWomen: ' Tous les Services sont gratuits pour les femmes.',
  privacyPolicy: ' La politique de confidentialité est disponible ici.',
  cardProvider: `${SELVANE.cardProvider.name}, présenté à l’adresse ${SELVANE.cardProvider.url}`,
  freeFeatures: ['Formule Basique', ...selvaneFree],
  paidFeatures: [
    'Formule Premium',
    ...PAID,
    'Envoi de photos éphémères',
    'Enregistrement des recherches',
    'Formule Basique',
    ...selvaneFree,
  ],
  addOns: [],
};
