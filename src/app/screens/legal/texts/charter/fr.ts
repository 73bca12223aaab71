/*
 * Writes the French charter for whichever brand's facts it receives, and the index calls it for
 * two brands. Whatever is typed directly into the text, such as periods, cookie names and the
 * 60-day reply time, is therefore shared by both, and only interpolated values can differ. A
 * statement that holds for one brand alone would need a new field in Facts or a separate builder.
 * The structure follows the other languages, with section for main headings, titled for
 * subsections and an 'entries' object for the two groups of cookies.
 */
import type { Facts } from '../facts';
import { section, titled } from '../writing';

/**
 * cardProvider is left out of the destructuring because 1.6 is worded differently here: it names
 * no payment provider and mentions no card imprint, so copying that paragraph from another
 * language would need the field added. No country follows postalAddress, unlike in the English and
 * Spanish texts. Apostrophes in the prose are typographic, since a straight one would end the
 * single-quoted strings. The password example in section 6 follows its rule: Mes, 2, sœurs,
 * prennent, le, thé, vers, 5, heures and the final sign give M2spltv5h!, which is 10 characters,
 * between the minimum of eight and the preferred twelve.
 */
export const frenchCharter = ({
  site,
  domain,
  webHost,
  privacyEmail,
  postalAddress,
  operator: { company },
  cookieDomains,
}: Facts) => [
  section(
    '1. Les données que vous fournissez et celles que nous recueillons',
    titled(
      `1.1 À la création de votre compte sur ${site}, vous fournissez les données nécessaires à son ouverture, conservées trois ans après votre dernière connexion :`,
      'Sexe Date de naissance Adresse e-mail Pays Code postal',
    ),
    titled(
      '1.2 Lorsque vous complétez votre profil et naviguez, nous recueillons ces réponses facultatives et ces traces, conservées 18 mois après votre dernière connexion :',
      'Caractère Apparence Mode de vie Profession Enfants Loisirs Photo Adresses IP utilisées pendant la navigation',
    ),
    titled(
      '1.3 À l’inscription ou en modifiant votre profil, vous pouvez fournir des données sensibles, conservées 18 mois après votre dernière connexion :',
      `Origine Croyance religieuse Pratique religieuse Ces données ne sont traitées qu’avec le consentement exprès que vous donnez à l’inscription, et chaque formulaire qui les demande le rappelle. Vous pouvez retirer ce consentement à tout moment en écrivant à ${privacyEmail}.`,
    ),
    titled(
      '1.4 Nous recueillons des données de connexion à des fins statistiques et les conservons trois ans.',
      'Il s’agit des dates et heures de vos visites, des pages consultées et du type d’appareil utilisé. La localisation déduite de votre adresse IP ne sert qu’à l’inscription et n’est pas conservée.',
    ),
    titled(
      '1.5 Si vous vous abonnez, nous conservons ces données dix ans pour remplir nos obligations comptables :',
      'Factures Montants des transactions Dates et heures des transactions',
    ),
    titled(
      '1.6 Si vous vous abonnez, nous conservons trois ans les six premiers et les quatre derniers chiffres et la date d’expiration de votre carte, à seule fin d’identification.',
      'Nous ne conservons ni le numéro complet de la carte ni son cryptogramme. Les données conservées ne permettent donc aucune transaction.',
    ),
  ),
  section(
    '2. À quoi servent les données',
    `Vos données servent à vous donner accès à ${site} et à vous mettre en relation avec d’autres membres, dans l’Union européenne et en dehors. Elles servent aussi à gérer notre relation commerciale et à vous présenter nos offres, à établir des statistiques commerciales et à améliorer le service. Les données relatives à votre origine et à votre religion ne servent ni aux statistiques ni à l’amélioration du service.`,
  ),
  section(
    '3. Qui reçoit les données',
    `Vos données sont destinées à ${site} et aux autres membres, qui peuvent résider hors de l’Union européenne et à qui votre adresse e-mail n’est jamais communiquée. Elles sont aussi transmises au prestataire auquel ${company} confie la modération et le service client. Vous consentez à ces transferts lors de votre inscription. Le prestataire est lié par un contrat qui lui impose confidentialité et sécurité et, hors de l’Union européenne, par les clauses types de la Commission européenne.`,
  ),
  section(
    '4. Le responsable du traitement',
    `Le responsable du traitement de vos données est la société ${company}, ${postalAddress}.`,
  ),
  section(
    '5. Vos droits',
    `Conformément à la loi Informatique et Libertés, vous disposez d’un droit d’opposition, d’accès, de rectification et de suppression sur vos données. Pour l’exercer, envoyez un e-mail à ${privacyEmail} ou un courrier à ${company}, ${postalAddress}, avec un justificatif d’identité. Votre demande est traitée dans un délai de 60 jours.`,
  ),
  section(
    '6. La sécurité de votre mot de passe',
    'Nous conservons les mots de passe avec le plus grand soin, mais la sécurité de votre compte dépend aussi de celui que vous choisissez. Un bon mot de passe est long : huit caractères au moins, douze de préférence. Il mêle au moins trois types de caractères parmi les majuscules, les minuscules, les chiffres et les signes. Il n’a aucun lien avec vous, comme votre nom ou votre date de naissance, et ne sert nulle part ailleurs. Pour le retenir, pensez à une phrase et gardez l’initiale de chaque mot, ses chiffres et sa ponctuation. Ainsi, « Mes 2 sœurs prennent le thé vers 5 heures ! » donne « M2spltv5h! ».',
  ),
  section(
    '7. Les cookies',
    titled(
      '7.1. Qu’est-ce qu’un cookie ?',
      `Un cookie est un petit fichier texte déposé sur votre appareil lorsque vous visitez ${webHost}. Il permet au site de reconnaître votre navigateur d’une page ou d’une visite à l’autre. Il ne vous identifie pas personnellement.`,
    ),
    titled(
      '7.2. Combien de temps un cookie est-il conservé ?',
      'Un cookie reste au plus 13 mois sur votre appareil. Passé ce délai, votre consentement vous est de nouveau demandé.',
    ),
    titled('7.3. Quels cookies sont déposés ?', {
      kind: 'entries',
      entries: [
        {
          subTitle: `7.3.1. Les cookies de ${site}`,
          subContent: `Domaine Nom Rôle et données recueillies Durée ${domain} session Maintient votre connexion, par un numéro de session Jusqu’à la fermeture du navigateur ${domain} remember Reconnaît votre appareil, par une clé aléatoire 60 jours ${domain} language Retient la langue choisie 12 mois ${domain} consent Retient vos choix sur les cookies 6 mois ${domain} security Protège les formulaires contre la falsification, par une clé aléatoire Jusqu’à la fermeture du navigateur`,
        },
        {
          subTitle: '7.3.2. Les cookies de services tiers',
          subContent: `Domaine Nom Rôle et données recueillies Durée Consentement ${cookieDomains.signIn} login Vous connecte par un compte social, avec son identifiant 3 mois ${cookieDomains.audience} visitor Mesure l’audience, avec les pages consultées 13 mois Consentement recueilli ${cookieDomains.ads} campaign Mesure la publicité, avec l’annonce qui vous a amené 3 mois Consentement recueilli`,
        },
      ],
    }),
    titled(
      '7.4. Comment refuser les cookies ?',
      'Vous pouvez refuser ou supprimer les cookies dans les réglages de confidentialité de votre navigateur : Chrome Firefox Safari Edge. Vous pouvez aussi y activer l’option « Ne pas me suivre ». Si vous refusez les cookies nécessaires au site, la connexion peut devenir impossible.',
    ),
  ),
];
