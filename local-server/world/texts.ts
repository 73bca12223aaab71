/** The server speaks two languages: French to those who do, English to everybody else. */
export type Words<Text = string> = Record<'en' | 'fr', Text>;

/**
 * Only the exact code "fr" chooses French; "fr-FR" or "FR" would get English, so callers pass the
 * bare two letters. The value comes back as it is stored, not copied: for a list, such as the
 * professions of a language, the caller holds the very array and its changes stay.
 */
export const inLanguage = <Text>(words: Words<Text>, language: string) =>
  language === 'fr' ? words.fr : words.en;

/** What the server itself says to members. */
const texts = {
  welcome: { en: 'Welcome to the family', fr: 'Bienvenue parmi nous' },
  welcomeAdvice: {
    en: 'A complete profile gets three times as many answers. Take five minutes to introduce yourself.',
    fr: 'Un profil complet reçoit trois fois plus de réponses. Prenez cinq minutes pour vous présenter.',
  },
  invited: {
    en: '{name} would like to get to know you',
    fr: '{name} aimerait faire votre connaissance',
  },
  accepted: { en: '{name} accepted your invitation', fr: '{name} a accepté votre invitation' },
  invitationSent: { en: 'Your invitation is on its way', fr: 'Votre invitation est envoyée' },
  noInvitationsLeft: {
    en: 'You have used all your invitations for today',
    fr: 'Vous avez utilisé toutes vos invitations du jour',
  },
  callAsked: {
    en: '{name} would like to call you',
    fr: '{name} souhaite vous appeler',
  },
  callAnswered: {
    en: '{name} answered your request to call',
    fr: '{name} a répondu à votre demande d’appel',
  },
  smiled: { en: '{name} reacted to your profile', fr: '{name} a réagi à votre profil' },
  photoShown: { en: '{name} shows you the photos', fr: '{name} vous montre ses photos' },
  photoHidden: { en: '{name} hid the photos again', fr: '{name} a de nouveau masqué ses photos' },
  photoCaptured: {
    en: '{name} took a screenshot of your photo',
    fr: '{name} a fait une capture de votre photo',
  },
  photoAdded: { en: 'Your photo is online', fr: 'Votre photo est en ligne' },
  photosAdded: { en: 'Your photos are online', fr: 'Vos photos sont en ligne' },
  photoDeleted: { en: 'The photo is gone', fr: 'La photo est supprimée' },
  photoMain: { en: 'This is your main photo now', fr: 'C’est maintenant votre photo principale' },
  profileSaved: { en: 'Your profile is up to date', fr: 'Votre profil est à jour' },
  saved: { en: 'Saved', fr: 'Enregistré' },
  searchDeleted: { en: 'The search is deleted', fr: 'La recherche est supprimée' },
  reported: {
    en: 'Thank you. Our team looks at your report',
    fr: 'Merci. Notre équipe examine votre signalement',
  },
  blocked: { en: 'You blocked {name}', fr: 'Vous avez bloqué {name}' },
  unblocked: { en: 'You can see each other again', fr: 'Vous pouvez de nouveau vous voir' },
  connectionEnded: {
    en: 'Your connection with {name} is deleted',
    fr: 'Votre connexion avec {name} est supprimée',
  },
  cannotWrite: {
    en: 'You cannot write to this member',
    fr: 'Vous ne pouvez pas écrire à ce membre',
  },
  cannotInvite: {
    en: 'You cannot invite this member',
    fr: 'Vous ne pouvez pas inviter ce membre',
  },
  ticketSent: { en: 'We answer you soon', fr: 'Nous vous répondrons bientôt' },
  emailSent: { en: 'We sent you an e-mail', fr: 'Nous vous avons envoyé un e-mail' },
  goodbye: { en: 'We hope to see you again', fr: 'Nous espérons vous revoir' },
  noAccountYet: {
    en: 'No account goes with this address yet',
    fr: 'Aucun compte ne correspond encore à cette adresse',
  },
  codeSent: { en: 'The code is on its way', fr: 'Le code est en route' },
} as const;

/**
 * Taken from the keys above, so a new entry can be said at once, and a misspelt key is an error
 * when types are checked.
 */
export type ServerText = keyof typeof texts;

/**
 * Builds a message for one reader: `language` is the reader's, while `name` is whoever the text
 * speaks of. With "fr", `blocked` and "Lina" it gives "Vous avez bloqué Lina". Texts without a
 * placeholder ignore the name; where there is one and no name is passed, it is replaced by
 * nothing.
 */
export function say(language: string, text: ServerText, name = ''): string {
  // The name is given through a function because a plain replacement string would have its `$`
  // patterns interpreted: a name with "$&" would bring the placeholder back. Only the first
  // "{name}" is replaced, so a text may hold one at most. The type argument widens the literal
  // types that `as const` gives to the two wordings.
  return inLanguage<string>(texts[text], language).replace('{name}', () => name);
}
