/*
 * Assembles the French privacy policy of one brand as a constant document, built when the module
 * loads. Each section takes a heading and then its blocks in reading order: plain strings, styled
 * lines, lists and tables. Lists whose items carry bold tags go through labelledRows and untagged
 * ones through rows, while rich takes a single tagged paragraph or one with its own style. The
 * order matters because the prose points at its neighbours: the sentence announcing a table stands
 * just before retentionTable, and the four legal bases announced in section 5 are the four rows
 * below it. contactTable is one shared value placed in both sections 10 and 11.
 */
import type { LegalDocument } from '../../format';
import { LegalTextStyles as look } from '../../text-styles';
import { VINDARA } from '../facts';
import { labelledRows, rich, rows, section, styled } from '../writing';
import { contactTable, retentionTable } from './tables';

/**
 * The facts are taken straight from VINDARA and not from a parameter, so this policy cannot be
 * produced for another brand without turning it into a function, as the charter builders are.
 * webUrl is joined directly to /contact in section 9, so it must not end with a slash, or the
 * address would contain two. operator is kept whole because section 2 sets the company, street and
 * town on separate centred lines, where the charter uses a single postalAddress. lastUpdate closes
 * the document and is not computed, so editing the text leaves the displayed date unchanged until
 * the fact itself is updated.
 */
const { operator, webHost, webUrl, contactEmail, authorityUrl, lastUpdate } = VINDARA;
/**
 * Upper-cased once here so that the title and the body show the brand in the same form; a new
 * sentence should use BRAND and not VINDARA.brand. The conversion keeps accents, so é would become
 * É. It is for display only: webHost and webUrl are interpolated as they come. Where the text
 * means the legal entity and not the service, as for the data controller in section 2 and the
 * staff in section 6, it uses operator.company instead.
 */
const BRAND = VINDARA.brand.toUpperCase();

/**
 * Makes an underlined subheading inside a section, used for the eight purposes in section 3. It
 * returns just the heading line and does not wrap what follows, so a group is held together only
 * by order: its rows or paragraph must come right after the call, and moving a purpose means
 * moving both. Where a paragraph and not a list comes first, as under site security and
 * statistics, that paragraph takes look.pulledUp. Sections 4 and 6 mark their subheadings with
 * look.bold instead, so this helper is not the general subheading of the document.
 */
const group = (heading: string) => styled(look.textUnderlineBold, heading);

/**
 * Shared ending for the two rows of section 9 on unsubscribing and uninstalling, which promise the
 * same outcome, so an edit changes both. It starts with a space and a colon because it is glued to
 * the closing bold tag of the label: the first row reads « Vous désinscrire : l’application cesse…
 * », with only the label in bold. The wording depends on positions in the document. It cites
 * article 5 for the retention periods and the following article for the rights, so it holds only
 * while section 5 carries the periods and the rights come directly after section 9. Renumbering or
 * inserting a section there means rewriting this string.
 */
const AFTER_LEAVING =
  ' : l’application cesse de recueillir des données. Celles qui l’ont déjà été sont conservées pendant les durées indiquées à l’article 5, et vous gardez sur elles les droits décrits à l’article suivant.';

/** Only the French brand has this policy. */
export const dataVindara: LegalDocument = [
  section(
    '',
    styled(look.titleTop, `${BRAND} s’engage à protéger votre vie privée.`),
    'Chercher la personne avec qui se marier, c’est confier beaucoup de soi. La présente politique vous explique quelles données nous traitons, pourquoi, et quels sont vos droits, conformément au Règlement général sur la protection des données de l’Union européenne (RGPD).',
    `Elle s’applique au site ${webHost} et à l’application ${BRAND}, que vous soyez membre ou simple visiteur.`,
    'Les cookies et autres traceurs font l’objet d’une politique distincte, disponible ici.',
  ),
  section(
    '1 - Qu’est-ce qu’une donnée personnelle ?',
    'Une donnée personnelle est une information qui se rapporte à une personne physique identifiée ou identifiable.',
    'Elle peut vous désigner directement, comme votre prénom ou votre photo, ou indirectement, comme votre numéro de téléphone, votre numéro de membre ou votre adresse IP.',
    'On appelle traitement toute opération portant sur ces données : les recueillir, les enregistrer, les consulter, les transmettre ou les effacer.',
  ),
  section(
    '2 - Qui est responsable du traitement de mes données ?',
    'Le responsable du traitement décide pourquoi et comment vos données sont utilisées. Il en répond devant vous et devant l’autorité de contrôle.',
    `Pour le site et l’application ${BRAND}, il s’agit de la société :`,
    styled(look.centredHeading, operator.company),
    styled(look.centred, operator.street),
    styled(look.centred, operator.town),
  ),
  section(
    '3 - Pourquoi mes données sont-elles recueillies ?',
    `${BRAND} ne recueille vos données que pour les finalités suivantes.`,
    group('Création et gestion de votre compte'),
    rows(
      'Enregistrer votre inscription et vous permettre de vous connecter.',
      'Répondre à vos demandes et vous informer de ce qui touche à votre compte.',
    ),
    group('Mise en relation des membres'),
    rows(
      'Montrer votre profil et vous proposer ceux qui répondent à vos critères.',
      'Acheminer vos invitations, vos messages et vos appels.',
    ),
    group('Opérations de paiement'),
    rows(
      'Encaisser vos abonnements et vos options, et établir les factures.',
      'Gérer les renouvellements, les remboursements et les impayés.',
    ),
    group('Lutte contre la fraude'),
    rows(
      'Vérifier que les profils et les photos sont authentiques.',
      'Détecter les tentatives d’escroquerie et les paiements frauduleux.',
      'Examiner les signalements et empêcher le retour des membres exclus.',
    ),
    group('Sécurité du site et de l’application'),
    styled(
      look.pulledUp,
      'Nous surveillons le fonctionnement de nos systèmes afin de repérer les pannes, les intrusions et les connexions inhabituelles à votre compte.',
    ),
    group('Campagnes de marketing'),
    rows(
      `Vous envoyer les actualités et les offres de ${BRAND}.`,
      'Adapter ces offres à votre utilisation du service.',
      'Mesurer l’efficacité de nos campagnes publicitaires.',
    ),
    'Vous pouvez refuser ces envois à tout moment, dans les réglages des notifications ou par le lien qui figure dans chaque e-mail.',
    group('Connaissance des membres, statistiques et performance du site'),
    styled(
      look.pulledUp,
      'Nous étudions l’utilisation du service, autant que possible sous une forme agrégée, pour :',
    ),
    rows(
      'Comprendre vos attentes, notamment par des enquêtes de satisfaction.',
      'Mesurer l’audience et améliorer nos fonctionnalités.',
    ),
    group('Obligations légales'),
    rows(
      'Tenir notre comptabilité et conserver les données que la loi exige.',
      'Répondre aux demandes des autorités et à l’exercice de vos droits.',
    ),
  ),
  section(
    '4 - Quelles données sont recueillies ?',
    'Nous ne recueillons que les données utiles aux finalités ci-dessus. Certaines viennent de vous, d’autres naissent de votre utilisation du service.',
    'Nos formulaires indiquent les données obligatoires. Sans elles, nous ne pouvons pas ouvrir votre compte ou fournir le service demandé.',
    styled(look.bold, 'Les données que vous nous fournissez'),
    labelledRows(
      '<b>Données d’inscription</b> : sexe, prénom, date de naissance, ville, adresse e-mail, numéro de téléphone et mot de passe.',
      '<b>Données de profil</b> : photos, présentation, apparence, situation familiale, profession, mode de vie, projet de mariage et critères de recherche.',
      '<b>Données de paiement</b> : formule choisie, montants, dates et extrait du numéro de carte. Le numéro complet n’est connu que du prestataire de paiement.',
      '<b>Échanges avec le service client</b> : vos messages, leurs pièces jointes et les informations techniques qui les accompagnent.',
      '<b>Données issues des signalements d’abus</b>',
      '<b>Données fournies avec votre accord</b> : votre position, le son de votre micro et l’image de votre caméra, lorsque vous utilisez une fonction qui en a besoin.',
      '<b>Réponses aux enquêtes</b> : les avis et les témoignages que vous choisissez de nous donner.',
    ),
    'Les données de votre profil sont visibles des autres membres. N’y faites figurer ni votre nom de famille, ni votre adresse, ni rien de ce que vous souhaitez garder pour vous.',
    'Certaines données, comme votre origine ou votre pratique religieuse, sont dites sensibles. Nous ne les traitons qu’avec votre consentement exprès.',
    `${BRAND} s’engage à ne les utiliser que pour vous mettre en relation, à ne jamais les vendre et à ne pas s’en servir à des fins publicitaires.`,
    styled(look.bold, 'Les données que nous recueillons'),
    labelledRows(
      '<b>Utilisation et navigation</b> : dates et heures de connexion, écrans consultés et fonctions utilisées.',
      '<b>Interactions avec les autres membres</b> : visites, invitations, messages, blocages, date et durée des appels.',
      '<b>Appareils</b> : adresse IP, modèle, système, langue, identifiants techniques et version de l’application.',
      '<b>Cookies</b> : les informations que déposent les traceurs, selon les choix que vous avez exprimés.',
    ),
  ),
  section(
    '5 - Sur quelles bases et combien de temps mes données sont-elles conservées ?',
    'Chaque traitement repose sur l’une des quatre bases légales suivantes.',
    labelledRows(
      '<b>Contrat</b> : le traitement est nécessaire pour vous fournir le service prévu par nos conditions générales.',
      '<b>Consentement</b> : vous avez donné votre accord, que vous pouvez retirer à tout moment.',
      '<b>Intérêt légitime</b> : le traitement protège le service et ses membres sans porter une atteinte excessive à vos droits.',
      '<b>Obligation légale</b> : un texte nous impose de conserver ou de transmettre la donnée.',
    ),
    'Nous ne gardons vos données que le temps nécessaire à la finalité pour laquelle elles ont été recueillies.',
    'Le tableau suivant donne la base et la durée de chaque traitement.',
    retentionTable,
    'À l’issue de ces durées, les données sont effacées ou rendues anonymes. Celles qui servent à établir un droit ou à remplir une obligation sont archivées, avec un accès restreint, jusqu’à la fin du délai légal.',
  ),
  section(
    '6 - Qui a accès à mes données ?',
    'Vos données ne sont communiquées qu’aux destinataires suivants, chacun pour ce qui le concerne.',
    rich(
      `<b>Le personnel de ${operator.company} :</b> les personnes habilitées du service client, de la modération et des équipes techniques, toutes tenues à la confidentialité.`,
    ),
    rich(
      '<b>Les autres membres :</b> ils voient votre profil et ce que vous leur envoyez, mais jamais votre adresse e-mail, votre numéro de téléphone ou vos données de paiement. Le chaperon désigné par un membre reçoit une copie de ses conversations.',
    ),
    styled(look.bold, 'Nos prestataires et partenaires'),
    styled(
      look.pulledUp,
      'Ils agissent sur nos instructions, dans le cadre d’un contrat, et assurent :',
    ),
    rows(
      'L’hébergement et la maintenance du service.',
      'Le traitement des paiements.',
      'La modération, l’assistance et l’envoi des e-mails, des SMS et des notifications.',
      'La mesure de l’audience et des campagnes publicitaires.',
    ),
    rich(
      '<b>Les autorités judiciaires :</b> nous leur transmettons les données qu’elles requièrent dans les formes prévues par la loi.',
    ),
  ),
  section(
    '7 - Mes données sont-elles transférées hors de l’Union européenne ?',
    'Vos données sont hébergées dans l’Union européenne. Votre profil peut toutefois être consulté par des membres qui vivent ailleurs, et certains de nos prestataires sont établis dans d’autres pays.',
    'Un transfert vers un prestataire n’a lieu que si son pays offre une protection reconnue adéquate, ou s’il a signé les clauses contractuelles types de la Commission européenne.',
  ),
  section(
    '8 - Les mineurs',
    `${BRAND} est réservé aux personnes de 18 ans et plus. Si nous apprenons qu’un compte appartient à un mineur, nous le fermons et effaçons ses données. Vous pouvez nous signaler un tel compte depuis son profil.`,
  ),
  section(
    '9 - Quels sont mes choix concernant mes données ?',
    'Vous décidez de ce que vous montrez et de ce que vous partagez.',
    'L’application et votre appareil vous offrent pour cela plusieurs moyens.',
    labelledRows(
      '<b>Supprimer ou corriger les données de votre profil</b> : la plupart se modifient directement depuis votre compte.',
      'Vous pouvez passer vos photos en <b>mode flouté</b> : votre visage n’est alors visible que des membres à qui vous choisissez de le montrer.',
      '<b>Retirer les autorisations de votre appareil</b> : l’accès à la position, au micro, à la caméra et aux photos se règle dans ses paramètres.',
    ),
    'À noter : sans ces autorisations, certaines fonctions, comme la recherche par distance ou les appels, ne sont plus disponibles.',
    labelledRows(
      `<b>Vous désinscrire</b>${AFTER_LEAVING}`,
      `<b>Désinstaller l’application</b>${AFTER_LEAVING}`,
    ),
    `Pour être aidé dans ces démarches, écrivez au service client à ${contactEmail} ou depuis la page ${webUrl}/contact.`,
  ),
  section(
    '10 - Quels sont mes droits ?',
    'Le RGPD et la loi Informatique et Libertés vous reconnaissent des droits sur vos données.',
    'Vous pouvez les exercer gratuitement et à tout moment.',
    labelledRows(
      'Un droit d’<b>ACCÈS</b> : savoir quelles données nous détenons sur vous et en recevoir une copie.',
      'Un droit de <b>RECTIFICATION</b> : faire corriger ou compléter une donnée inexacte.',
      'Un droit à l’<b>EFFACEMENT</b> : faire supprimer vos données, sauf celles que la loi nous oblige à garder.',
      'Un droit d’<b>OPPOSITION</b> : refuser la prospection, ou un traitement fondé sur notre intérêt légitime.',
      'Un droit à la <b>LIMITATION</b> : faire geler l’utilisation d’une donnée le temps d’une vérification.',
      'Un droit à la <b>PORTABILITÉ</b> : recevoir les données que vous avez fournies dans un format réutilisable.',
    ),
    'Pour exercer l’un de ces droits, adressez-nous votre demande par l’un des moyens suivants.',
    contactTable,
    'Votre demande doit indiquer :',
    rows(
      'L’adresse e-mail ou le numéro de téléphone de votre compte.',
      'Le droit que vous exercez et les données concernées.',
    ),
    'En cas de doute raisonnable sur votre identité, nous pouvons vous demander un justificatif, qui est détruit après vérification.',
    'Nous répondons dans un délai d’un mois. Il peut être prolongé de deux mois si la demande est complexe, et nous vous en avertissons alors.',
    `Si notre réponse ne vous satisfait pas, vous pouvez adresser une réclamation à l’autorité de contrôle, sur son site ${authorityUrl}.`,
  ),
  section(
    '11 - Nous contacter au sujet de vos données',
    'Pour toute question sur la présente politique, vous pouvez joindre notre délégué à la protection des données.',
    contactTable,
  ),
  section(
    '12 - Modification de la présente politique',
    'Cette politique peut évoluer avec nos services et avec la réglementation.',
    'Avant tout changement important, nous vous prévenons par e-mail ou par un message dans l’application, et redemandons votre consentement lorsqu’il est nécessaire.',
    'La version en vigueur est toujours celle qui figure sur cette page.',
    rich(`Dernière mise à jour : ${lastUpdate}`, { textAlign: 'right' }),
  ),
];
