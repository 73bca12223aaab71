/*
 * Produces the English terms of use as a list of twenty numbered sections. The wording is fixed
 * here; names, addresses and the payment provider are inserted from the facts passed in, so one
 * text can serve either brand. A section holds plain paragraphs, titled clauses or, in article 10,
 * both. The numbers are ordinary text, and so are the references between articles: 3 points to 6,
 * 6.1 and 6.2, then 6.2 to 9.1, 7.1 to 11 and 14, and 9.4 to 9.3. Inserting or moving an article
 * means correcting these by hand.
 */
import type { Facts } from '../facts';
import { section, titled } from '../writing';

/**
 * Inserted twice: 6.1 gives it as the whole free offer, and 6.2 repeats it after the paid
 * features, so a feature added here appears in both clauses. It must not end with a point or a
 * space, because both templates put a point straight after it: 6.1 ends `Access to customer
 * service.` It begins with the plan's name, which in 6.2 is the only sign of where the paid list
 * stops and the free one starts. Ten features follow that name, in the same order as in the
 * Spanish list.
 */
const FREE_PLAN =
  'Basic plan Creating a Personal Profile Adding photos, blurred if the Member wishes Viewing recommended profiles Searching by age and country Receiving invitations Sending a limited number of invitations Blocking and reporting a Member One suggested profile a day Naming a chaperone Access to customer service';

/**
 * Names only what the paid plan adds, since 6.2 continues with `FREE_PLAN` after a single space:
 * `… View-once photos Saved searches Basic plan Creating a Personal Profile …`. That space is in
 * the template, so the string must end without one, and also without a point, which would cut the
 * sentence in the middle. A feature that moves from paid to free is taken out here and added to
 * the other constant; leaving it in both would print it twice in 6.2. The ten features keep the
 * order of the Spanish list.
 */
const PREMIUM_PLAN =
  'Premium plan Unlimited invitations A personal message with an invitation Unlimited messages Voice messages Audio calls when both Members agree Advanced search filters The list of profile visitors Read receipts View-once photos Saved searches';

/**
 * Takes from the operator only the company's name. Between the two brands the result differs just
 * in `site`, `webHost` and `contactEmail`. Several rules are stated more than once and must change
 * together: the one, three or six months in 3, 9.1 and 9.2, and the 24 hours in 9.2 and 9.4.
 * Capitalised terms such as Member or Content are those defined in article 3. Clause labels keep
 * the form `5.1. `, which `asPlainProse` looks for; the App Store label in article 10 has no
 * number and does not match it.
 */
export const englishTerms = ({
  site,
  webHost,
  contactEmail,
  operator: { company },
  host,
  bank,
  cardProvider,
}: Facts) => [
  section(
    '1. Legal information',
    `The Site ${site}, found at ${webHost}, and the Services are published and run by ${company} (for its full contact details, click here). They are hosted by ${host.company} (for its contact details, click here). Customer service answers every question about the Services. To reach it through the contact form, click here.`,
  ),
  section(
    '2. Purpose',
    `These terms set the rules for using ${site}, an online service through which single people who wish to marry can get in touch. It is for private, non-commercial use only. The Services are free or paid, and all of them are free for women. They are open to adults only. Anyone who uses the ${site} website or app with an account and a Basic or Premium Subscription is a Member. ${company} is not a marriage broker and does not arrange meetings.`,
  ),
  section(
    '3. Definitions',
    `Subscription: the contract that gives access to the Services. Basic Subscription: the free Subscription, without a time limit, to the Services of article 6.1. Premium Subscription: the paid Subscription, for one, three or six months, to the Services of article 6.2. Privacy Charter: the document that describes how Personal Data are processed; to read it, click here. Content: any text, photo, sound or message that a Member posts or sends through the Services. Personal Data: any information that identifies a Member, directly or not. Identification Elements: the login or e-mail address, and the password, with which the Member signs in. Withdrawal Form: the template for using the right of withdrawal; to get it, click here. Site: the website ${webHost}, its mobile version and the app. Member: an adult natural person who has created a Personal Profile. Personal Profile: the space where Members present themselves and manage their account. Services: all the features, free or paid, that ${site} offers to Members and that article 6 describes.`,
  ),
  section(
    '4. Scope, acceptance and changes',
    `Creating a Personal Profile on ${site} or taking out a Subscription means accepting these terms and the Privacy Charter. ${company} may change them and then informs the Members. The terms that apply are those in force when the Personal Profile was created and, after a change, those in force when each Service is used. A Member who does not accept a change may delete their account at any time.`,
  ),
  section(
    `5. Registration and the Personal Profile on ${site}`,
    titled(
      `5.1. Signing up on ${site}`,
      `To sign up on ${site}, you must be at least 18 and fill in every required field. Members give true, current information and a valid e-mail address of their own, and keep them up to date. Their photos must show them. ${company} may check this information and, if it is false, suspend or end access to the Services. After two years without a connection, ${company} may deactivate the Personal Profile. When a Member dies, the Personal Profile is deactivated on proof.`,
    ),
    titled(
      '5.2. Identification Elements',
      `The Identification Elements are personal and confidential. Any use of ${site} made with them counts as the Member’s. If they are lost or stolen, the Member tells ${company} without delay, and receives an e-mail to renew them. Access may be suspended when misuse is suspected or the chosen pseudonym is unsuitable.`,
    ),
  ),
  section(
    '6. The Services',
    titled(
      '6.1. Free Services of the Basic Subscription',
      `Every Member of ${site} has the free Services for as long as their Personal Profile exists. They may leave at any time and ask for its deletion by writing to ${contactEmail}. The free Services are: ${FREE_PLAN}.`,
    ),
    titled(
      '6.2. Paid Services of the Premium Subscriptions',
      `A Member who takes out a Premium Subscription on ${site} has these Services: ${PREMIUM_PLAN} ${FREE_PLAN}. They are open for the whole length of the formula chosen among the three of article 9.1.`,
    ),
  ),
  section(
    `7. The Member’s commitments on ${site}`,
    titled(
      '7.1. Obligations',
      `Members of ${site} undertake to be sincere, courteous and discreet, and to obey the law. They must not: send unsolicited commercial messages; collect data by automated means; spread a virus or other malicious code; use another Member’s Personal Profile; harass, threaten or intimidate anyone; post hateful or discriminatory Content; post Content that is violent or incites violence; post sexually explicit Content; give false information or impersonate someone; create more than one Personal Profile; use the Services commercially; ask another Member for money; give their Identification Elements to anyone else; publish another person’s picture or contact details without consent; get around the limits or protections of the Services; urge a Member to break these terms; infringe the rights of others. After a breach, ${company} may remove unlawful Content and suspend or remove the Member’s access, without compensation, under articles 11 and 14. The Member is told by e-mail.`,
    ),
    titled(
      '7.2. Content and its circulation',
      'What a Member has posted in shared discussions or sent to other Members stays after the Personal Profile is deleted, no longer linked to the Member and no longer visible to those they talked with. Deleted Content may stay in backups for a while, out of other Members’ reach. Photos and profile texts may be checked, before or after they are published, by automatic tools and by the moderators. Every Member can report Content or behaviour from the profile or conversation concerned. A Member whose Content was refused or removed may ask customer service to have a person review the decision.',
    ),
  ),
  section(
    '8. Prices and payment',
    titled(
      '8.1. Prices',
      `Prices on ${site} are in euros and include all taxes. Connection costs are the Member’s. A change of price applies from the next renewal, and is announced fifteen days before it by a message in the Member’s space.`,
    ),
    titled(
      `8.2. Paying on ${site}`,
      `Purchases on ${site} are paid by card. On the web, payment follows the secure process of ${cardProvider.name}, described at ${cardProvider.url}. In the app, it goes through the Member’s account with the app store. ${bank} records the first payment and issues a subscriber number, which serves for the payment order at each renewal and to identify the Member. Of the card, ${company} stores only the first six and last four digits and the expiry date, for identification, for three years after the last connection. The full number and the security code are never stored. The privacy policy is available here.`,
    ),
  ),
  section(
    '9. Duration, renewal and end of Subscriptions',
    titled(
      '9.1. Subscribing',
      `To take out a Premium Subscription on ${site}, the Member chooses a monthly, quarterly or half-yearly formula, accepts these terms, and then enters their card details. E-mail is the only channel between ${company} and the Member. The Subscription is for personal use only. A new Subscription may be refused after a payment incident. The Member receives a confirmation e-mail and should keep it.`,
    ),
    titled(
      '9.2. Duration',
      `The formulas last one, three or six months. A Subscription runs its full term: what was paid is not refunded on early termination. It renews automatically for the same duration unless it is terminated no later than 24 hours before it expires, from the subscription page of the Member’s space on ${site}.`,
    ),
    // For the operator's lawyer: check the quotations of 9.3 and 9.4 against the code in force.
    titled(
      '9.3. Tacit renewal',
      'Article L. 215-1 of the French Consumer Code provides, in translation: “For service contracts concluded for a fixed term with a tacit renewal clause, the service provider shall inform the consumer in writing, by a dedicated letter or e-mail, no earlier than three months and no later than one month before the end of the period in which renewal may be refused, of the option not to renew the contract. […] Where this information has not been sent in accordance with the first paragraph, the consumer may end the contract free of charge at any time from the date of renewal.”',
    ),
    titled(
      '9.4. Renewal',
      `A Premium Subscription is renewed for the same period at the same price, unless the Member objects by an e-mail sent to ${contactEmail} no later than 24 hours before it expires. ${company} e-mails the Member about the option not to renew, as article 9.3 provides. Under article L. 215-1 of the French Consumer Code, “advances paid after the last renewal date […] shall in that case be refunded within thirty days of the date of termination, less the sums due for the performance of the contract until then”. Under its article L. 241-3, “where the provider has not made the refund under the conditions of article L. 215-1, the sums due bear interest at the legal rate”.`,
    ),
  ),
  section(
    '10. Right of withdrawal',
    `The Member has fourteen days from subscribing on ${site} to withdraw, without giving a reason, by sending customer service the Withdrawal Form or any clear statement. The refund is made within fourteen days, by the means of payment used. If the Member asked for the Services to start at once, the share already provided remains due.`,
    titled(
      'Purchases made on Apple’s App Store',
      'These purchases are billed by Apple. Requests for withdrawal and refund go directly to Apple and follow its own terms.',
    ),
  ),
  section(
    '11. Suspension and deletion of the account',
    `Members can suspend their account in the settings: their Personal Profile then no longer appears on ${site} until they return. ${company} may suspend an account while it looks into a report or an unpaid sum. Suspending an account does not stop billing. Members can also delete their account in the settings. Unless they sign in again soon afterwards, deletion is final: their profile, photos and conversations are no longer available to them, and the rest of the Subscription period is not refunded.`,
  ),
  section(
    `12. Availability of ${site} and the Services`,
    `${company} strives to keep ${site} available at all hours. Access may be interrupted by maintenance, an update or an incident, and Members are warned where possible. It is for the Member to have a suitable device, connection and version of the app.`,
  ),
  section(
    '13. Termination of the Subscription',
    `By ${company}: after a serious or repeated breach of these terms, the Subscription may be terminated without notice or refund, and the Member is given the reason by e-mail. By the Member: termination can be asked for at any time in the Member’s space; it takes effect at the end of the paid period, after which the Member keeps a Basic Subscription. By the app store: a Subscription bought in a store is terminated in the account held with that store. Uninstalling the app does not end it.`,
  ),
  section(
    '14. Liability',
    titled(
      '14.1. The publisher’s role',
      `${site} gives Members the means to get in touch. ${company} uses reasonable care, and promises neither a reply, nor a meeting, nor a marriage.`,
    ),
    titled(
      '14.2. Members’ Content',
      `Members answer for their own Content and acts. ${company} promptly removes any plainly unlawful Content that is reported to it.`,
    ),
    titled(
      '14.3. Meetings',
      `${company} cannot vouch for a Member’s identity or intentions. Members are advised to tell someone close, to choose a public place and never to send money.`,
    ),
    titled(
      '14.4. Networks and other sites',
      `${company} is not liable for failures of the internet or of the Member’s device, nor for other sites to which a link leads.`,
    ),
    titled(
      '14.5. Force majeure',
      'Neither party is liable for a breach caused by force majeure. Nothing in this article limits the rights that the law gives consumers.',
    ),
  ),
  section(
    '15. Complaints and technical help',
    `For a complaint or a technical problem, the Member uses the contact form or writes to ${contactEmail} with the e-mail address of their account and a description of the facts. Customer service never asks for a password.`,
  ),
  section(
    '16. Intellectual property',
    titled(
      `16.1. Elements of ${site}`,
      `The trade marks, logos, texts, pictures, software and databases of the Site belong to ${company} or its partners.`,
    ),
    titled(
      '16.2. Right of use',
      'The Member has a personal, non-exclusive, non-transferable right of use while registered. Any other copying or extraction is forbidden.',
    ),
    titled(
      '16.3. The Member’s Content',
      `Members keep their rights in their Content. They allow ${company}, free of charge, to host it, adapt its format and show it, solely to provide the Services.`,
    ),
    titled(
      '16.4. Infringement',
      'Anyone who believes that Content infringes their rights may report it to customer service, naming the Content and showing their rights.',
    ),
  ),
  section(
    '17. Protection of Personal Data',
    `${company} is the controller of the Personal Data collected on ${site}. The Privacy Charter says which data are processed, why and for how long, and how to use the rights of access, rectification, erasure and objection.`,
  ),
  section(
    '18. Cookies',
    `${site} uses cookies that it needs in order to work and, with the Member’s consent, cookies for audience measurement and advertising. The Privacy Charter lists them and explains how to refuse them.`,
  ),
  section(
    '19. Miscellaneous',
    titled(
      '19.1. Entire agreement',
      `These terms and the Privacy Charter are the whole agreement between the parties on the use of ${site}.`,
    ),
    titled('19.2. Severability', 'If a clause is held void, the others continue to apply.'),
    titled(
      '19.3. No waiver',
      'Not acting on a breach does not waive the right to act on it later.',
    ),
    titled(
      '19.4. Evidence',
      `The computer records of ${company} and the e-mails exchanged count as evidence until the contrary is proved.`,
    ),
  ),
  section(
    '20. Governing law and disputes',
    'These terms are governed by French law, without depriving the Member of the mandatory rules of their country of residence. In a dispute, the Member first turns to customer service. Failing agreement, they may go to a consumer mediator free of charge, or to the competent court.',
  ),
];
