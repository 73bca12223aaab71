/*
 * Answers questions about the service as a whole: maintenance, version, word lists, professions
 * and testimonials. Many routes give a fixed reply and store nothing. Professions are the
 * exception: a new name is checked, counted against the member when refused, and added in the
 * member's language when accepted.
 */
import { open } from '../http/server';
import {
  addProfession,
  MOST_REFUSALS,
  professionsIn,
  readsAsProfession,
} from '../world/professions';
import { say } from '../world/texts';
import { utc } from '../world/time';
import { done, type Area } from './area';

const INSULTS = ['idiot', 'imbecile', 'stupid', 'shut up', 'ta gueule', 'crétin', 'abruti'];

/** What the app reports, and nobody waits for. */
const REPORTS = [
  ...['/v4/error-tracking', '/v4/gate/app-consent', '/v4/meta-event/publish'],
  ...['/v3/appInstallReferrer', '/v3/firebaseClickEvent'],
  ...['/v4/batch-survey/register-event', '/v2/rating.json', '/v4/payment/confirm-card'],
];

/** What concerns the service as a whole, not one member. */
export const serviceArea: Area = (app, world) => {
  app.post('/v4/check-maintenance', open, () => ({ CONTENT: { MAINTENANCE: world.maintenance } }));
  app.get('/v4/insult-words', open, () => INSULTS);
  app.get('/v3/appVersion', open, () => ({ data: { version: '2.0.32' } }));
  for (const path of REPORTS) app.post(path, open, () => ({ success: true }));
  // The list above registers this path for POST; this adds PUT.
  app.put('/v2/rating.json', open, () => ({ success: true }));
  app.post('/v4/batch-survey', () => ({ success: true, message: '' }));

  app.get<{ Querystring: { search?: string } }>('/v4/professions', ({ member, query }) => {
    // Without a search the text is empty, every name includes it, and the whole list for the
    // member's language comes back.
    const wanted = query.search?.toLowerCase() ?? '';
    return professionsIn(member.language).filter(({ name }) => name.toLowerCase().includes(wanted));
  });
  // Refused names for each member's uuid. The counts live in memory, so they start again with the
  // server, and an accepted name does not lower them.
  const refusedProfessions = new Map<number, number>();
  app.post<{ Body: { name?: string } }>('/v4/professions', ({ member, body }, reply) => {
    const name = body.name?.trim() ?? '';
    const refused = refusedProfessions.get(member.uuid) ?? 0;
    // Comes before the name is judged: once the count reaches the limit, even a good name gets
    // 429. A refusal below raises the count by one, so the member gets exactly MOST_REFUSALS
    // answers of 400 before that.
    if (refused >= MOST_REFUSALS) {
      return reply.status(429).send({ message: 'your_limit_try_to_validate_profession' });
    }
    if (!readsAsProfession(name)) {
      refusedProfessions.set(member.uuid, refused + 1);
      return reply.status(400).send({ message: 'your_profession_is_incorrect_or_too_long' });
    }
    const profession = addProfession(name, member.language);
    return { message: say(member.language, 'saved'), profession };
  });

  // The date is set once, when the area is registered, and stays the same for all requests until a
  // restart.
  const testimonials = [
    { id: 1, nom: 'Amina', pseudo: 'Amina', message: 'We married last spring, alhamdulillah.' },
    { id: 2, nom: 'Karim', pseudo: 'Karim', message: 'Trois mois de messages, puis nos familles.' },
  ].map((one) => ({ ...one, date: utc(new Date()) }));
  // There is one page. Page 2 and beyond are empty, which ends a list that loads on; a missing
  // page is NaN, not above 1, and gets the first.
  app.get<{ Querystring: { page?: string } }>('/v4/testimonials', open, ({ query }) =>
    Number(query.page) > 1 ? [] : testimonials,
  );
  app.post('/v4/testimonials', ({ member }) => done(say(member.language, 'saved')));
};
