/*
 * Creates accounts, checks names, addresses and pictures, and handles codes and social identities.
 * A code takes two steps: `sendCode` stores the address under a request id in `world.codes`, and
 * `checkCode` gives that address back for the right code. Whether it already has a member then
 * decides the reply: a new user, a duplicate, or a `comeback` for an account that can be taken up
 * again.
 */
import sharp from 'sharp';
import { isUpload, isYes } from '../http/form';
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { newMember, type NewMember } from '../world/joining';
import type { Member } from '../world/member';
import { say } from '../world/texts';
import { utc } from '../world/time';
import type { World } from '../world/world';
import { languageOf, type Area } from './area';

type SignUp = { Body: NewMember & { checkonly?: string } };

/** Sign-up, codes by SMS or e-mail, and accounts of Google, Apple and Facebook. */
export const registrationArea: Area = (app, world) => {
  app.post<SignUp>('/v4/signup', open, ({ body }) => {
    // The duplicate check comes first, so a form that asks with `checkonly` learns of it too. With
    // `checkonly` '1' the handler stops before a member is made; '0' or no value goes on to sign
    // up.
    const known = world.memberByLogin(body.email ?? '');
    if (known) return { CONTENT: { duplicate_user: { id: known.uuid, email: known.email } } };
    if (Number(body.checkonly)) return { CONTENT: { success: true } };
    const member = newMember(world, body);
    const { puk, token } = world.sessions.open(member.uuid, member.puk);
    return { CONTENT: { AUTH: { uuid: member.uuid, puk, token } } };
  });

  app.post<{ Body: { username?: string } }>('/v4/verify/username', open, ({ body }) => {
    const name = body.username?.trim() ?? '';
    // A name starts with a letter and goes on with letters, accents, apostrophes, blanks or
    // hyphens: "Anne-Marie" and "O'Neil" pass, "Anna2" and an empty name are refused.
    if (!/^[\p{L}][\p{L}\p{M}' -]*$/u.test(name)) throw new Refusal(400, 'name_not_valid');
    return { success: true };
  });

  app.post<{ Body: { geoid?: string } }>('/v4/atlas/check-localization', open, () => ({
    success: true,
    validby: 'phone',
    can_change: true,
  }));

  app.get<{ Querystring: { email?: string } }>('/v3/email-validator', open, ({ query }) => ({
    data: { success: /^\S+@\S+\.\S+$/.test(query.email ?? '') },
  }));

  app.post<{ Body: { phone?: string } }>('/v4/verify/request', open, ({ body }) =>
    sendCode(world, body.phone ?? ''),
  );
  app.post('/v4/verify/next', open, () => ({ success: true }));

  type Check = {
    Body: {
      code?: string;
      request_id?: string;
      phone?: string;
      update?: string;
      uuid?: string;
      details?: NewMember;
    };
  };
  app.post<Check>('/v4/verify/check', open, (request) => {
    const { body } = request;
    // Throws on a wrong code, so nothing below runs without a right one. The phone is the one the
    // code was requested for, not `body.phone`.
    const phone = checkCode(world, body);
    const owner = world.memberByLogin(phone);
    // A signed-in member changes the number here. The route is `open`, so the handler looks up the
    // session itself. Another member's number is refused with USER_EXIST; one's own is accepted
    // and clears 'mustVerifyPhone'.
    if (body.update === 'true') {
      const member = world.member(world.sessionOf(request.headers)?.uuid);
      if (!member) throw new Refusal(401, 'invalid_token');
      if (owner && owner !== member) return { CONTENT: { USER_EXIST: { email: owner.email } } };
      member.phone = phone;
      world.turn(member.uuid, 'mustVerifyPhone', false);
      return { success: true };
    }
    // Inactive owners must be caught first, or the next line would report them as plain
    // duplicates.
    if (owner && !owner.active) return { reactivate_user: comeback(owner) };
    if (owner) return { duplicate_user: { id: owner.uuid, phone } };
    return { success: true };
  });

  app.post<{ Body: { files?: unknown } }>('/v3/face-verify', async ({ member, body }) => {
    if (!(await isPicture(body.files))) throw new Refusal(400, 'error_invalid_photo');
    if (world.refusesFaces) throw new Refusal(400, 'your_profile_could_not_be_verified');
    member.faceVerified = true;
    return { success: true };
  });

  type Identity = {
    Params: { provider: string };
    Querystring: { isVerify?: string };
    Body: { token?: string; register?: string };
  };
  app.post<Identity>('/v4/authentication/:provider', open, (request) => {
    const identity = world.identities.get(request.body.token ?? '');
    if (!identity) throw new Refusal(400, 'invalid_token');
    if (request.query.isVerify === 'true') {
      const session = world.sessionOf(request.headers);
      if (session) world.turn(session.uuid, 'mustVerify', false);
      return { success: true };
    }
    const known = world.memberByLogin(identity.email);
    const authid = identity.id;
    const isSignUp = isYes(request.body.register);
    // An active member who is signing in gets the uuid and `puk`. One who registers again falls
    // through to the next line with the reason 'existed', and an inactive one with 'suspended'.
    // Past that line the identity has no member: signing in is refused, registering gets the
    // e-mail to go on with.
    if (known?.active && !isSignUp) return { user: { id: known.uuid, puk: known.puk }, authid };
    if (known) return { reactivate_user: comeback(known) };
    if (!isSignUp) {
      throw new Refusal(400, say(languageOf(request.headers), 'noAccountYet'));
    }
    return { success: true, new_user: { email: identity.email, authid } };
  });
};

/**
 * `stats` has to decode the pixels, so an image header with broken data behind it does not pass.
 * Both outcomes become a boolean, and the caller gets false in place of sharp's error.
 */
const isPicture = async (file: unknown) =>
  isUpload(file) &&
  sharp(file.data)
    .stats()
    .then(
      () => true,
      () => false,
    );

const comeback = (member: Member) => ({
  id: member.uuid,
  puk: member.puk,
  reason: member.active ? 'existed' : 'suspended',
});

/**
 * Refuses an empty address before an id is spent. The id is stored as a string because it comes
 * back as one in `request_id`, and a map would not find the number.
 */
export function sendCode(world: World, address: string) {
  if (address === '') throw new Refusal(400, 'error_input_is_empty');
  const id = String(world.nextId());
  world.codes.set(id, address);
  return { success: true, request_id: id, request_date: utc(new Date()) };
}

/** No SMS and no e-mail leaves this server: the code is always the same. */
export const TEST_CODE = '1234';

/**
 * An unknown request id and a wrong code get the same refusal.
 */
export function checkCode(world: World, sent: { code?: string; request_id?: string }): string {
  const address = world.codes.get(sent.request_id ?? '');
  if (!address || sent.code !== TEST_CODE) throw new Refusal(400, 'please_enter_valid_code');
  return address;
}
