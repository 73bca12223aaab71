/*
 * Turns the facts of one brand into the English privacy charter, an ordered array of numbered
 * sections in which only the site name, domains, addresses, company and payment provider vary.
 * Each section holds either a single string or a run of titled blocks. A titled block pairs a
 * subheading with a string, or with an object of kind 'entries' when a further level of subtitles
 * is needed, as for the two groups of cookies in 7.3. The function reads nothing but its argument
 * and the two writing helpers, and the order of the array is the order of the sections.
 */
import type { Facts } from '../facts';
import { section, titled } from '../writing';

/**
 * Retention periods and cookie lifetimes are written into the prose and do not come from Facts, so
 * a change has to be made by hand here and in the Spanish and French builders, which state the
 * same ones. Some figures depend on each other: 7.2 caps cookies at 13 months, and the longest
 * lifetime in 7.3, that of visitor, is exactly 13. The card imprint in 1.6 lasts one year plus the
 * subscribed time, so four months of subscription give 16 months. Sections 4 and 5 append the
 * country themselves, so a postalAddress that already ended with it would show it twice.
 */
export const englishCharter = ({
  site,
  domain,
  webHost,
  privacyEmail,
  postalAddress,
  operator: { company },
  cardProvider,
  cookieDomains,
}: Facts) => [
  section(
    '1. The data that you give and that we collect',
    titled(
      `1.1 When you create your account on ${site}, you give the data needed to open it, which are kept for three years after your last connection:`,
      'Gender Date of birth E-mail address Country Postal code',
    ),
    titled(
      '1.2 When you edit your profile and browse, we collect these optional answers and traces, which are kept for 18 months after your last connection:',
      'Character Appearance Lifestyle Occupation Children Hobbies Photo IP addresses used while browsing',
    ),
    titled(
      '1.3 When you sign up or edit your profile, you may give sensitive data, which are kept for 18 months after your last connection:',
      `Origin Religious belief Religious practice These data are processed only with the explicit consent that you give when you register, and every form that asks for them repeats this notice. You can withdraw your consent at any time by writing to ${privacyEmail}.`,
    ),
    titled(
      '1.4 We collect connection data for statistics and keep them for three years.',
      'These are the dates and times of your visits, the pages viewed and the kind of device used. The location derived from your IP address serves only at sign-up and is not stored.',
    ),
    titled(
      '1.5 If you subscribe, we keep these data for ten years to meet our accounting duties:',
      'Invoices Amounts of the transactions Dates and times of the transactions',
    ),
    titled(
      '1.6 If you subscribe, we keep the first six and last four digits and the expiry date of your card for three years, for identification only.',
      `Your card number and security code go straight to our payment provider, ${cardProvider.name}. Only an imprint of the card reaches us. It is kept for one year from its first collection, lengthened by the time during which your subscription is active. You can object to this in the subscription section of your account, or by contacting us.`,
    ),
  ),
  section(
    '2. What the data are used for',
    `Your data serve to give you access to ${site} and to put you in touch with other members, inside and outside the European Union. They also serve to manage our commercial relationship with you and to tell you of our offers, to draw up commercial statistics and to improve the service. Data on your origin and religion are used neither for the statistics nor for improving the service.`,
  ),
  section(
    '3. Who receives the data',
    `Your data are received by ${site} and by the other members, who may live outside the European Union and who are never given your e-mail address. They are also received by the provider to which ${company} entrusts moderation and customer care. You consent to these transfers when you sign up. The provider is bound by a contract that requires confidentiality and security and, outside the European Union, by the standard clauses of the European Commission.`,
  ),
  section(
    '4. The data controller',
    `The controller of your data is ${company}, ${postalAddress}, France.`,
  ),
  section(
    '5. Your rights',
    `Under the French data-protection act you have the right to object to the processing of your data, to access them, to rectify them and to have them deleted. To use these rights, send an e-mail to ${privacyEmail} or a letter to ${company}, ${postalAddress}, France, with proof of your identity. Your request is handled within 60 days.`,
  ),
  section(
    '6. The security of your password',
    'We take care to store passwords securely, but the safety of your account also depends on the one that you choose. A strong password is long, at least eight characters and better twelve. It mixes at least three kinds of characters among capitals, small letters, digits and signs. It has nothing to do with you, such as your name or date of birth, and you use it nowhere else. To remember it, think of a sentence and keep the first letter of each word, with its figures and punctuation.',
  ),
  section(
    '7. Cookies',
    titled(
      '7.1. What is a cookie?',
      `A cookie is a small text file that is placed on your device when you visit ${webHost}. It lets the site recognise your browser from one page or visit to the next. It does not identify you personally.`,
    ),
    titled(
      '7.2. How long is a cookie kept?',
      'A cookie stays on your device for 13 months at most. After that, your consent is asked for again.',
    ),
    titled('7.3. Which cookies are placed?', {
      kind: 'entries',
      entries: [
        {
          subTitle: `7.3.1. The cookies of ${site}`,
          subContent: `Domain Name Role and data collected Lifetime ${domain} session Keeps you signed in, with a session number Until the browser is closed ${domain} remember Recognises your device, with a random key 60 days ${domain} language Remembers the language you chose 12 months ${domain} consent Remembers your choices about cookies 6 months ${domain} security Protects forms against forgery, with a random key Until the browser is closed`,
        },
        {
          subTitle: '7.3.2. The cookies of outside services',
          subContent: `Domain Name Role and data collected Lifetime Consent ${cookieDomains.signIn} login Signs you in through a social account, with its identifier 3 months ${cookieDomains.audience} visitor Measures the audience, with the pages viewed 13 months Consent collected ${cookieDomains.ads} campaign Measures advertising, with the advertisement that led you here 3 months Consent collected`,
        },
      ],
    }),
    titled(
      '7.4. How can I refuse cookies?',
      'You can refuse or delete cookies in the privacy settings of your browser: Chrome Firefox Safari Edge. You can also switch on its do-not-track option. If you refuse the cookies that the site needs, you may be unable to sign in.',
    ),
  ),
];
