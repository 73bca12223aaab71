import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { addProfession, professions } from '../world/professions';
import { say } from '../world/texts';
import { done, utc, type Area } from './area';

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
  app.put('/v2/rating.json', open, () => ({ success: true }));
  app.post('/v4/batch-survey', () => ({ success: true, message: '' }));

  app.get<{ Querystring: { search?: string } }>('/v4/professions', ({ query }) => {
    const wanted = query.search?.toLowerCase() ?? '';
    return professions.filter(({ name }) => name.toLowerCase().includes(wanted));
  });
  app.post<{ Body: { name?: string } }>('/v4/professions', ({ member, body }) => {
    const name = body.name?.trim();
    if (!name) throw new Refusal(400, 'error_input_is_empty');
    return { message: say(member.language, 'saved'), profession: addProfession(name) };
  });

  const testimonials = [
    { id: 1, nom: 'Amina', pseudo: 'Amina', message: 'We married last spring, alhamdulillah.' },
    { id: 2, nom: 'Karim', pseudo: 'Karim', message: 'Trois mois de messages, puis nos familles.' },
  ].map((one) => ({ ...one, date: utc(new Date()) }));
  app.get<{ Querystring: { page?: string } }>('/v4/testimonials', open, ({ query }) =>
    Number(query.page) > 1 ? [] : testimonials,
  );
  app.post('/v4/testimonials', ({ member }) => done(say(member.language, 'saved')));

  app.post('/v3/face-verify', ({ member }) => {
    member.faceVerified = true;
    return done(say(member.language, 'saved'));
  });
};
