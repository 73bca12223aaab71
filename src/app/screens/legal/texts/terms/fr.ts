/*
 * Builds the French terms of use as an ordered array of twenty numbered sections, with wording
 * shared by both brands. The first argument supplies the names, addresses and companies repeated
 * throughout, and the second supplies the passages that differ between brands. Text with inline
 * bold goes through the rich or row helpers, numbered sub-articles mostly through titled, and
 * section groups the results under a heading in reading order. Article numbers are typed by hand
 * in headings and cross-references alike: article 3 cites 6.1 and 6.2, 6.2 cites 9.1, 7.1 cites 11
 * and 14, and 9.4 cites 9.3, so renumbering one means updating the sentences that cite it.
 */
import { LegalTextStyles } from '../../text-styles';
import type { Facts } from '../facts';
import {
  BULLET,
  labelledRows,
  numberedRows,
  rich,
  rows,
  section,
  subRows,
  titled,
} from '../writing';
import type { BrandPassages } from './fr-by-brand';

/**
 * The brand passages are pasted into sentences as they stand, so their shape matters. legalNotice,
 * freeForWomen and privacyPolicy follow a full stop directly and must bring their own leading
 * blank or be empty: an empty freeForWomen gives "payants. Ils ne sont", while a filled one slots
 * a whole sentence between the two. here completes "cliquez" and cardProvider completes "le
 * procédé sécurisé de", each just before punctuation, so neither should end with its own. The
 * feature lists are spread into one row per string, in array order, whereas addOns is handed to
 * section 6 as a single array, which may be empty.
 */
export const frenchTerms = (
  { site, webHost, contactEmail, operator: { company }, host, bank }: Facts,
  {
    here,
    legalNotice,
    freeForWomen,
    cardProvider,
    privacyPolicy,
    freeFeatures,
    paidFeatures,
    addOns,
  }: BrandPassages,
) => [
  section(
    '1. Informations légales',
    `Le Site ${site}, accessible à l’adresse ${webHost}, et les Services sont édités et exploités par la société ${company} (pour ses coordonnées complètes, cliquez ici). Ils sont hébergés par la société ${host.company} (pour ses coordonnées, cliquez ici).${legalNotice}`,
    `Le service client répond à toute question sur les Services. Pour savoir comment le joindre par le formulaire de contact, cliquez ${here}.`,
  ),
  section(
    '2. Objet',
    `Les présentes conditions générales fixent les règles d’utilisation de ${site}, un service de mise en relation en ligne destiné aux célibataires qui souhaitent se marier. Il est réservé à un usage privé et non commercial. Les Services sont gratuits ou payants.${freeForWomen} Ils ne sont ouverts qu’aux personnes majeures. Est Membre toute personne qui utilise le site ou l’application ${site} avec un compte et un Abonnement Basique ou Premium. ${company} n’exerce aucune activité de courtage matrimonial et n’organise pas de rencontres.`,
  ),
  section(
    '3. Définitions',
    rich(
      `${BULLET}<b>Abonnement</b> : le contrat qui donne accès aux Services, Basique ou Premium.`,
      { ...LegalTextStyles.dotStyle, marginTop: 0 },
    ),
    labelledRows(
      '<b>Abonnement Basique</b> : l’Abonnement gratuit et sans limite de durée, qui donne accès aux Services décrits à l’article 6.1.',
      '<b>Abonnement Premium</b> : l’Abonnement payant, souscrit pour un, trois ou six mois, qui donne accès aux Services décrits à l’article 6.2.',
      `<b>Charte vie privée</b> : le document qui décrit le traitement des Données personnelles ; pour le consulter, cliquez ${here}.`,
      '<b>Contenu</b> : tout texte, photo, son ou message qu’un Membre publie ou envoie au moyen des Services.',
      '<b>Données personnelles</b> : toute information qui permet d’identifier un Membre, directement ou non.',
      '<b>Éléments d’identification</b> : l’identifiant ou l’adresse e-mail, et le mot de passe, avec lesquels le Membre se connecte.',
      `<b>Formulaire de rétractation</b> : le modèle qui permet d’exercer le droit de rétractation ; pour l’obtenir, cliquez ${here}.`,
      `<b>Le Site ${site}</b> : le site web ${webHost}, sa version mobile et l’application, ci-après « le Site ».`,
      '<b>Membre</b> : toute personne physique majeure qui a créé un Profil personnel.',
      '<b>Profil personnel</b> : l’espace où le Membre se présente aux autres Membres et règle son compte.',
      `<b>Services</b> : l’ensemble des fonctions, gratuites ou payantes, que ${site} propose aux Membres et que décrit l’article 6.`,
    ),
  ),
  section(
    '4. Champ d’application, acceptation et modification',
    `Créer un Profil personnel sur ${site} ou souscrire un Abonnement vaut acceptation des présentes conditions et de la Charte vie privée. ${company} peut les modifier et en informe alors les Membres. Les conditions applicables sont celles en vigueur à la création du Profil personnel puis, après une modification, celles en vigueur au moment où chaque Service est utilisé. Le Membre qui refuse une modification peut supprimer son compte à tout moment.`,
  ),
  section(
    `5. Inscription et création d’un Profil personnel sur ${site}`,
    titled(
      `5.1. Inscription sur ${site}`,
      `Pour s’inscrire sur ${site}, il faut avoir au moins 18 ans et remplir tous les champs obligatoires. Le Membre fournit des informations exactes et actuelles ainsi qu’une adresse e-mail valide qui lui appartient, et les tient à jour. Ses photos doivent le représenter. ${company} peut vérifier ces informations et, si elles sont fausses, suspendre l’accès aux Services ou y mettre fin. Après deux ans sans connexion, ${company} peut désactiver le Profil personnel. En cas de décès du Membre, le Profil personnel est désactivé sur présentation d’un justificatif.`,
    ),
    titled(
      '5.2. Éléments d’identification',
      `Les Éléments d’identification sont personnels et confidentiels. Toute utilisation de ${site} faite avec eux est réputée être celle du Membre. En cas de perte ou de vol, le Membre prévient sans délai ${company}, qui lui envoie un e-mail pour les renouveler. L’accès peut être suspendu lorsqu’un usage frauduleux est soupçonné ou que le pseudonyme choisi est inconvenant.`,
    ),
  ),
  section(
    '6. Description des Services',
    titled(
      '6.1. Services gratuits de l’Abonnement Basique',
      `Tout Membre de ${site} bénéficie des Services gratuits aussi longtemps que son Profil personnel existe. Il peut partir à tout moment et demander la suppression de son Profil personnel en écrivant à ${contactEmail}.`,
    ),
    'Les Services gratuits sont les suivants :',
    rows(...freeFeatures),
    titled(
      '6.2. Services payants des Abonnements Premium',
      `Le Membre qui souscrit un Abonnement Premium sur ${site} accède aux Services suivants :`,
    ),
    rows(...paidFeatures),
    'Ces Services sont ouverts pendant toute la durée de la formule choisie, parmi les trois que décrit l’article 9.1.',
    addOns,
  ),
  section(
    `7. Engagements du Membre sur ${site}`,
    titled('7.1. Obligations du Membre', `En utilisant ${site}, le Membre s’engage à :`),
    numberedRows(
      '<b>Être sincère</b> : se présenter tel qu’il est, dans l’intention de se marier.',
      '<b>Respecter les autres</b> : rester courtois et accepter un refus.',
      '<b>Rester discret</b> : ne pas divulguer ce qu’un autre Membre lui a confié.',
      '<b>Respecter la loi</b> : se conformer aux règles en vigueur, en France comme dans son pays.',
      '<b>S’abstenir des actes suivants</b> :',
    ),
    subRows(
      'envoyer des messages commerciaux non sollicités ;',
      'collecter des données par un moyen automatisé ;',
      'diffuser un virus ou tout autre code malveillant ;',
      'utiliser le Profil personnel d’un autre Membre ;',
      'harceler, menacer ou intimider quiconque ;',
      'publier un Contenu haineux ou discriminatoire ;',
      'publier un Contenu violent ou qui incite à la violence ;',
      'publier un Contenu sexuellement explicite ;',
      'donner de fausses informations ou usurper une identité ;',
      'créer plus d’un Profil personnel ;',
      'faire un usage commercial des Services ;',
      'demander de l’argent à un autre Membre ;',
      'communiquer ses Éléments d’identification à un tiers ;',
      'publier l’image ou les coordonnées d’autrui sans son accord ;',
      'contourner les limites ou les protections des Services ;',
      'inciter un Membre à enfreindre les présentes conditions ;',
      'porter atteinte aux droits d’un tiers.',
    ),
    `En cas de manquement, ${company} peut retirer le Contenu illicite et suspendre ou supprimer l’accès du Membre, sans indemnité, dans les conditions des articles 11 et 14. Le Membre en est informé par e-mail.`,
    titled(
      '7.2. Contenus et diffusion',
      'Ce que le Membre a publié dans des discussions communes ou envoyé à d’autres Membres subsiste après la suppression de son Profil personnel, sans lui être rattaché et sans que ses interlocuteurs puissent encore le voir. Un Contenu supprimé peut rester quelque temps dans les sauvegardes, hors de portée des autres Membres.',
    ),
    'Les photos et les textes de présentation peuvent être contrôlés, avant ou après leur publication, par des outils automatiques et par l’équipe de modération. Chaque Membre peut signaler un Contenu ou un comportement depuis le profil ou la conversation en cause.',
    'Le Membre dont un Contenu a été refusé ou retiré peut contester cette décision auprès du service client. Sa demande est alors réexaminée par une personne.',
  ),
  section(
    '8. Conditions financières et sécurité des paiements',
    rich(
      `<b>8.1. Prix.</b> Les prix affichés sur ${site} sont en euros, toutes taxes comprises. Les frais de connexion restent à la charge du Membre. Un changement de prix s’applique à partir du renouvellement suivant ; il est annoncé quinze jours avant celui-ci par un message dans l’espace du Membre.`,
    ),
    rich(
      `<b>8.2. Paiement sur ${site}.</b> Les achats sur ${site} se règlent par carte bancaire. Sur le web, le paiement suit le procédé sécurisé de ${cardProvider}. Dans l’application, il passe par le compte du Membre auprès de la boutique d’applications. ${bank} enregistre le premier paiement et attribue un numéro d’abonné, qui sert aux ordres de paiement de chaque renouvellement et à identifier le Membre. De la carte, ${company} ne conserve que les six premiers et les quatre derniers chiffres et la date d’expiration, à des fins d’identification, pendant trois ans après la dernière connexion. Le numéro complet et le cryptogramme ne sont jamais conservés.${privacyPolicy}`,
    ),
  ),
  section(
    '9. Durée, renouvellement et fin des Abonnements',
    titled(
      '9.1. Souscription',
      `Pour souscrire un Abonnement Premium sur ${site}, le Membre choisit une formule mensuelle, trimestrielle ou semestrielle, accepte les présentes conditions, puis saisit les données de sa carte. L’e-mail est le seul canal de communication entre ${company} et le Membre. L’Abonnement est réservé à un usage personnel. Un nouvel Abonnement peut être refusé après un incident de paiement. Le Membre reçoit un e-mail de confirmation, qu’il lui appartient de conserver.`,
    ),
    titled(
      '9.2. Durée',
      `Les formules durent un, trois ou six mois. L’Abonnement court jusqu’à son terme : les sommes versées ne sont pas remboursées en cas de résiliation anticipée. Il se renouvelle automatiquement pour la même durée, sauf résiliation au plus tard 24 heures avant son échéance, depuis la page d’abonnement de l’espace du Membre sur ${site}.`,
    ),
    // For the operator's lawyer: check the quotations of 9.3 and 9.4 against the code in force.
    titled(
      '9.3. Reconduction tacite',
      'L’article L. 215-1 du Code de la consommation dispose : « Pour les contrats de prestations de services conclus pour une durée déterminée avec une clause de reconduction tacite, le professionnel prestataire de services informe le consommateur par écrit, par lettre nominative ou courrier électronique dédiés, au plus tôt trois mois et au plus tard un mois avant le terme de la période autorisant le rejet de la reconduction, de la possibilité de ne pas reconduire le contrat qu’il a conclu avec une clause de reconduction tacite. […] Lorsque cette information ne lui a pas été adressée conformément aux dispositions du premier alinéa, le consommateur peut mettre gratuitement un terme au contrat, à tout moment à compter de la date de reconduction. »',
    ),
    titled(
      '9.4. Renouvellement',
      `L’Abonnement Premium est renouvelé pour la même période et au même prix, à moins que le Membre ne s’y oppose par un e-mail envoyé à ${contactEmail} au plus tard 24 heures avant l’échéance. ${company} l’informe par e-mail de la possibilité de ne pas renouveler, comme le prévoit l’article 9.3. Selon l’article L. 215-1 du Code de la consommation, « les avances effectuées après la dernière date de reconduction […] sont dans ce cas remboursées dans un délai de trente jours à compter de la date de résiliation, déduction faite des sommes correspondant, jusqu’à celle-ci, à l’exécution du contrat ». Selon son article L. 241-3, « lorsque le professionnel n’a pas procédé au remboursement dans les conditions prévues à l’article L. 215-1, les sommes dues sont productives d’intérêts au taux légal ».`,
    ),
  ),
  section(
    '10. Droit de rétractation',
    `Le Membre dispose de quatorze jours à compter d’une souscription sur ${site} pour se rétracter, sans avoir à se justifier. Il adresse au service client le Formulaire de rétractation ou toute déclaration sans ambiguïté. Il est remboursé sous quatorze jours, par le moyen de paiement utilisé. S’il a demandé que les Services commencent aussitôt, la part déjà fournie reste due.`,
    titled(
      'Achats effectués sur l’App Store d’Apple',
      'Ces achats sont facturés par Apple. Les demandes de rétractation et de remboursement lui sont adressées directement et suivent ses propres conditions.',
    ),
  ),
  section(
    '11. Suspension de l’Abonnement et suppression du compte',
    `Le Membre peut suspendre son compte dans les réglages : son Profil personnel n’apparaît alors plus sur ${site} jusqu’à son retour. ${company} peut suspendre un compte le temps d’examiner un signalement ou un impayé. Une suspension du compte n’interrompt pas la facturation.`,
    'Le Membre peut aussi supprimer son compte dans les réglages. Sauf s’il se reconnecte peu après, la suppression est définitive : son profil, ses photos et ses conversations ne lui sont plus accessibles, et la période d’Abonnement restante n’est pas remboursée.',
  ),
  section(
    `12. Disponibilité de ${site} et des Services`,
    `${company} s’efforce de rendre ${site} accessible à toute heure. L’accès peut être interrompu pour une maintenance, une mise à jour ou un incident, et les Membres en sont prévenus lorsque c’est possible. Il appartient au Membre de disposer d’un appareil, d’une connexion et d’une version de l’application adaptés.`,
  ),
  section(
    '13. Résiliation de l’Abonnement',
    rich(
      `<b>Par ${company} :</b> en cas de manquement grave ou répété aux présentes conditions, l’Abonnement peut être résilié sans préavis ni remboursement. Le Membre en reçoit le motif par e-mail.`,
    ),
    rich(
      '<b>Par le Membre :</b> la résiliation peut être demandée à tout moment dans son espace. Elle prend effet à la fin de la période payée, après quoi il conserve un Abonnement Basique.',
    ),
    rich(
      '<b>Par la boutique d’applications :</b> un Abonnement acheté dans une boutique se résilie dans le compte ouvert auprès d’elle. Désinstaller l’application n’y met pas fin.',
    ),
  ),
  section(
    '14. Responsabilité',
    rich(
      `<b>14.1. Rôle de l’éditeur.</b> ${site} donne aux Membres les moyens d’entrer en relation. ${company} est tenue d’une obligation de moyens et ne promet ni réponse, ni rencontre, ni mariage.`,
    ),
    rich(
      `<b>14.2. Contenus des Membres.</b> Chaque Membre répond de ses Contenus et de ses actes. ${company} retire promptement tout Contenu manifestement illicite qui lui est signalé.`,
    ),
    rich(
      `<b>14.3. Rencontres.</b> ${company} ne peut garantir l’identité ni les intentions d’un Membre. Il est conseillé de prévenir un proche, de choisir un lieu public et de ne jamais envoyer d’argent.`,
    ),
    rich(
      `<b>14.4. Réseaux et sites tiers.</b> ${company} ne répond ni des défaillances d’internet ou de l’appareil du Membre, ni des sites tiers vers lesquels mène un lien.`,
    ),
    rich(
      '<b>14.5. Force majeure.</b> Aucune partie ne répond d’un manquement dû à un cas de force majeure. Rien dans le présent article ne limite les droits que la loi reconnaît aux consommateurs.',
    ),
  ),
  section(
    '15. Réclamations et assistance technique',
    `Pour une réclamation ou une difficulté technique, le Membre utilise le formulaire de contact ou écrit à ${contactEmail} en indiquant l’adresse e-mail de son compte et en décrivant les faits. Le service client ne demande jamais de mot de passe.`,
  ),
  section(
    '16. Propriété intellectuelle',
    rich(
      `<b>16.1. Éléments de ${site}.</b> Les marques, logos, textes, images, logiciels et bases de données du Site appartiennent à ${company} ou à ses partenaires.`,
    ),
    rich(
      '<b>16.2. Droit d’usage.</b> Le Membre reçoit un droit d’usage personnel, non exclusif et incessible, pour la durée de son inscription. Toute autre reproduction ou extraction est interdite.',
    ),
    rich(
      `<b>16.3. Contenus du Membre.</b> Le Membre conserve ses droits sur ses Contenus. Il autorise gratuitement ${company} à les héberger, à en adapter le format et à les afficher, pour les seuls besoins des Services.`,
    ),
    rich(
      '<b>16.4. Atteinte à un droit.</b> Quiconque estime qu’un Contenu porte atteinte à ses droits peut le signaler au service client, en désignant ce Contenu et en justifiant de ses droits.',
    ),
  ),
  section(
    '17. Protection des Données personnelles',
    `${company} est responsable du traitement des Données personnelles recueillies sur ${site}. La Charte vie privée indique lesquelles sont traitées, pourquoi et pour combien de temps, ainsi que la manière d’exercer ses droits d’accès, de rectification, d’effacement et d’opposition.`,
  ),
  section(
    '18. Cookies',
    `${site} utilise des cookies nécessaires à son fonctionnement et, avec l’accord du Membre, des cookies de mesure d’audience et de publicité. La Charte vie privée en donne la liste et explique comment les refuser.`,
  ),
  section(
    '19. Dispositions diverses',
    rich(
      `<b>19.1. Intégralité.</b> Les présentes conditions et la Charte vie privée forment tout l’accord des parties sur l’utilisation de ${site}.`,
    ),
    rich(
      '<b>19.2. Nullité partielle.</b> Si une clause est déclarée nulle, les autres continuent de s’appliquer.',
    ),
    rich(
      '<b>19.3. Non-renonciation.</b> Ne pas se prévaloir d’un manquement ne vaut pas renonciation à s’en prévaloir plus tard.',
    ),
    rich(
      `<b>19.4. Preuve.</b> Les enregistrements informatiques de ${company} et les e-mails échangés font foi jusqu’à preuve du contraire.`,
    ),
  ),
  section(
    '20. Droit applicable et règlement des litiges',
    'Les présentes conditions sont soumises au droit français, sans priver le Membre des règles impératives de son pays de résidence. En cas de litige, il s’adresse d’abord au service client. Faute d’accord, il peut recourir gratuitement à un médiateur de la consommation ou saisir la juridiction compétente.',
  ),
];
