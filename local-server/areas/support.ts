/*
 * Gives out the help topics in the language of the request's headers, and takes tickets from
 * members in session as well as from people without one. A ticket passes the captcha check first,
 * then the check of its fields, and only after both are its attachment and its record kept.
 */
import { isUpload, type FormValue } from '../http/form';
import { Refusal } from '../http/refusal';
import { open } from '../http/server';
import { inLanguage, say } from '../world/texts';
import { done, languageOf, type Area } from './area';

const TOPICS = {
  en: ['My account', 'Payment', 'A member', 'A technical problem', 'Something else'],
  fr: ['Mon compte', 'Paiement', 'Un membre', 'Un problème technique', 'Autre chose'],
};

interface Ticket {
  Body: Partial<Record<'login' | 'email' | 'category' | 'body' | 'captchaToken', string>> & {
    attachments?: FormValue;
  };
}

/** Asking the team for help. The tickets show under `/lab`. */
export const supportArea: Area = (app, world) => {
  app.get('/v4/tickets/categories', open, ({ headers }) => {
    const topics = inLanguage(TOPICS, languageOf(headers));
    const category = topics.map((name, index) => ({ id: index + 1, name }));
    return { CONTENT: { CATEGORIES: { category } } };
  });

  app.post<Ticket>('/v4/tickets', open, ({ body, headers }) => {
    const { captchaToken = '', attachments, ...ticket } = body;
    const member = world.sessionOf(headers)?.uuid;
    // The token is deleted as it is checked, so a ticket then refused for an empty field has
    // already used its token up.
    if (!world.services.captchaTokens.delete(captchaToken))
      throw new Refusal(400, 'error_try_again');
    // A member in session needs no login or email; without a session both must be given.
    const hasSender = member || (ticket.login && ticket.email);
    if (!hasSender || !ticket.category || !ticket.body?.trim())
      throw new Refusal(400, 'error_input_is_empty');

    if (isUpload(attachments)) world.keepFile(attachments);
    const picture = isUpload(attachments)
      ? `${attachments.fileName}, ${attachments.data.length} bytes`
      : undefined;
    world.services.keep('ticket', { member, ...ticket, picture });
    return done(say(languageOf(headers), 'ticketSent'));
  });
};
