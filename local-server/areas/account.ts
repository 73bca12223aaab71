import { isYes } from '../http/form';
import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import { threadsOf } from '../world/messaging';
import { newPuk, type Session } from '../world/sessions';
import { say } from '../world/texts';
import { done, type Area } from './area';

const CHOICES = [
  ...['email_contact_request_accepted', 'email_contact_request_received', 'email_message'],
  ...['email_profiles', 'email_smile', 'email_visit', 'only_pict'],
  ...['push_offline_contact_request_accepted', 'push_offline_contact_request_received'],
  ...['push_offline_message', 'push_offline_smile', 'push_offline_visit'],
  ...['push_online_contact_request_accepted', 'push_online_contact_request_received'],
  ...['push_online_message', 'push_online_smile', 'push_online_visit'],
] as const;

/** `passwd` proves who asks; `new_data` is the new password or address. */
interface Change {
  Body: { passwd?: string; new_data?: string };
}

export const accountArea: Area = (app, world) => {
  app.get('/v4/preferences', ({ member }) => ({ CONTENT: { params: preferences(member) } }));

  app.put<{ Body: Record<string, string> }>('/v4/preferences', ({ member, body }) => {
    for (const name of CHOICES) {
      if (name in body) member.preferences[name] = isYes(body[name]);
    }
    if (body.language_code) member.language = body.language_code;
    return {
      CONTENT: { params: { ...preferences(member), language_code: member.language } },
      ...done(say(member.language, 'saved')),
    };
  });

  app.post<Change>('/v4/account/password', (request) => {
    const { member, body } = request;
    checkPassword(member, body.passwd);
    if ((body.new_data ?? '').length < 8) throw new Refusal(400, 'error_newpassword_too_short');
    member.password = body.new_data as string;
    member.puk = newPuk();
    world.sessions.keepOnly(request.session);
    return { ...done(say(member.language, 'saved')), puk: member.puk };
  });

  app.post<Change>('/v4/account/email', ({ member, body }) => {
    checkPassword(member, body.passwd);
    const email = body.new_data?.trim() ?? '';
    if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal(400, 'error_email_is_not_valid');
    if (world.memberByLogin(email)) return { CONTENT: { reason: 'existed' } };
    Object.assign(member, { email, emailConfirmed: false, puk: newPuk() });
    return { ...done(say(member.language, 'saved')), puk: member.puk };
  });

  app.post('/v4/account/validate-email', ({ member }) => {
    member.emailConfirmed = true;
    return done(say(member.language, 'emailSent'));
  });

  /** The session that asked stays good for the logout that follows. */
  function leave(member: Member, session: Session) {
    Object.assign(member, { active: false, puk: newPuk() });
    world.sessions.keepOnly(session);
    for (const thread of threadsOf(world, member))
      world.refreshThread(world.partner(thread, member).uuid, member);
    return done(say(member.language, 'goodbye'));
  }

  app.post('/v4/account/suspend', ({ member, session }) => {
    world.turn(member.uuid, 'comebackSuspended', true);
    return { ...leave(member, session), puk: member.puk };
  });

  app.delete('/v4/account/unregister', ({ member, session }) => {
    // Nothing is left to sign in or to recover with.
    Object.assign(member, { email: `${member.uuid}@deleted.invalid`, phone: '', password: '' });
    return { ...leave(member, session), META: { params: { security: newPuk() } } };
  });

  app.get('/v3/ageFilter', ({ member }) => ({ data: member.ageFilter }));
  app.post<{ Body: { enable?: string; ageStart?: string; ageEnd?: string } }>(
    '/v3/ageFilter',
    ({ member, body }) => {
      member.ageFilter = {
        enable: isYes(body.enable),
        age_start: Number(body.ageStart) || 18,
        age_end: Number(body.ageEnd) || 99,
      };
      return { data: member.ageFilter, ...done(say(member.language, 'saved')) };
    },
  );

  app.post<{ Body: { enable?: string; countries?: string[] | string } }>(
    '/v4/pays-filter',
    ({ member, body }) => {
      const pays = [body.countries ?? []].flat().filter((code) => code !== '');
      member.countryFilter = { pays, enable: Number(body.enable) === 1 ? 1 : 0 };
      return done(say(member.language, 'saved'));
    },
  );
};

const preferences = (member: Member) =>
  Object.fromEntries(
    CHOICES.map((name) => [name, member.preferences[name] ?? name !== 'only_pict']),
  );

function checkPassword(member: Member, password?: string) {
  if (password !== member.password) {
    throw new Refusal(400, 'error_wrong_password_or_missing_password');
  }
}
