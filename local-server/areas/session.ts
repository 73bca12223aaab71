/*
 * Signs members in by password or by link, renews and closes their sessions, and notes push
 * tokens. Both ways in set `connectBy` and then meet in `signIn`, which updates the member and
 * opens a session. `sessionReply` builds the answer for signing in and for renewing. It also
 * clears the comeback flag it reports, so it should run once for each answer sent.
 */
import type { FastifyRequest } from 'fastify';

import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { providerOf } from '../world/joining';
import { hasWholePass, isPremium, onlineState, type Member } from '../world/member';
import type { Session } from '../world/sessions';
import { DAY, utc } from '../world/time';
import type { World } from '../world/world';
import type { FraudReply, SessionReply } from '../types';
import { linkedMember, type Area } from './area';

export const sessionArea: Area = (app, world) => {
  app.get('/v4/checkvpn', open, () => ({ CONTENT: world.refusesVpn ? { fraud: true } : {} }));

  app.post<{ Body: { login?: string; password?: string } }>('/v4/gate/login', open, (request) => {
    const { login = '', password = '' } = request.body;
    const member = world.memberByLogin(login);
    // Who came by a social account has no password to sign in with.
    if (!member || password === '' || member.password !== password) {
      throw new Refusal(400, 'incorrect_username_or_password');
    }
    member.connectBy = login.trim() === member.phone ? 'phone' : 'email';
    return signIn(world, member, request);
  });

  type Link = {
    Params: { uuid: string; puk: string; '*'?: string };
    Querystring: { authid?: string };
  };
  const byLink = (request: FastifyRequest<Link>) => {
    const member = linkedMember(world, request.params);
    // The provider found by `authid` goes first, then the rest of a quick-login path, then the
    // former value. `||` and not `??` is used, so that an empty string also gives way to the next.
    member.connectBy =
      providerOf(world, request.query.authid) || request.params['*'] || member.connectBy;
    return signIn(world, member, request);
  };
  app.get<Link>('/v4/deeplink/:uuid/:puk', open, byLink);
  app.get<Link>('/v4/deeplink/:uuid/:puk/quick-login/*', open, byLink);

  app.get('/v4/gate/resettoken', (request): SessionReply | FraudReply => {
    const { member, session } = request;
    // Stops before the session is renewed, so a member marked 'fraud' gets no fresh token here.
    if (world.isOn(member, 'fraud')) return { CONTENT: { fraud: true } };
    const reply = sessionReply(world, member, world.sessions.renew(session));
    // Read into the reply first, then turned off: the app hears true once, and false at the next
    // renewal unless the flag was set again.
    reply.CONTENT.shouldUpdateDevice = world.isOn(member, 'shouldUpdateDevice');
    world.turn(member.uuid, 'shouldUpdateDevice', false);
    return reply;
  });

  app.get<{ Querystring: { deviceUuid?: string } }>('/v4/gate/logout', (request) => {
    world.sessions.close(request.session);
    if (request.query.deviceUuid) world.services.endPush(request.query.deviceUuid);
    return { success: true };
  });

  type Device = { token?: string; deviceUuid?: string };
  app.post<{ Body: Device }>('/v4/notififer', ({ member, body: { token, deviceUuid: device } }) => {
    // Keyed by the token: when another member posts the same one, the entry passes to that member
    // and no second one arises.
    if (token) world.services.pushTokens.set(token, { member: member.uuid, device });
    return {};
  });
};

/**
 * The fraud check stands before all changes, so a marked member stays as it was and gets no
 * session.
 */
function signIn(world: World, member: Member, request: FastifyRequest): SessionReply | FraudReply {
  if (world.isOn(member, 'fraud')) return { CONTENT: { fraud: true } };
  // The language may come in the query or in the body, and the body wins because it is spread
  // last. A GET by link has no body, and spreading undefined adds nothing. It must be set before
  // `sessionReply`, which reports it as `activeLanguage`.
  const { language } = { ...(request.query as object), ...(request.body as object) } as {
    language?: string;
  };
  if (language) member.language = language;
  // Signing in is what brings an inactive member back.
  member.active = true;
  world.seen(member);
  world.books.endDayPass(member);
  return sessionReply(world, member, world.sessions.open(member.uuid, member.puk));
}

const COMEBACKS = ['Suspended', 'Deleted', 'Existed'] as const;
/**
 * Counted from the moment of each reply, so a renewal gives the app a new date 90 days ahead.
 */
const VALID_MS = 90 * DAY;

function sessionReply(world: World, member: Member, session: Session): SessionReply {
  // The first flag that is on, in the order of COMEBACKS, is reported in small letters and turned
  // off. With both 'Suspended' and 'Existed' on, this reply says 'suspended' and the next one
  // 'existed'.
  const comeback = COMEBACKS.find((from) => world.isOn(member, `comeback${from}`));
  if (comeback) world.turn(member.uuid, `comeback${comeback}`, false);
  // A test that fails leaves false in the array, which the filter takes out: a member who passes
  // both has premium and elite, one who passes neither an empty list.
  const roles = [isPremium(member) && 'premium', hasWholePass(member) && 'elite'].filter(
    (role) => !!role,
  );
  return {
    CONTENT: {
      token: session.token,
      puk: session.puk,
      validityDatetime: utc(new Date(Date.now() + VALID_MS)),
      connect_by_pseudo: false,
      showUpdateApp: world.isOn(member, 'showUpdateApp'),
      showRating: world.isOn(member, 'showRating'),
      comeback_from: comeback?.toLowerCase() ?? '',
      I18N: { activeLanguage: member.language },
      USER: {
        uuid: member.uuid,
        login: member.name,
        email: member.email,
        entity: member.entity,
        phone_number: member.phone,
        last_login: utc(member.lastSeen),
        push_online_message: member.preferences.push_online_message === false ? 0 : 1,
        online: onlineState(member),
        roles: roles as string[],
      },
    },
  };
}
