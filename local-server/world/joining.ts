/*
 * Turns a sign-up form into a stored member and leaves them a first service message. The texts of
 * the form are checked first, then the member is built with starting values, and the age is
 * checked last. Only after that is the member added to the world and greeted, so a refused form
 * leaves nothing behind.
 */
import { Refusal } from '../http/refusal';
import { ageOf, FIRST_NEW_MEMBER, type Member } from './member';
import { cityById, citiesOf } from './places';
import { newPuk } from './sessions';
import { say } from './texts';
import type { World } from './world';

/** What the sign-up form sends. */
export interface NewMember {
  firstname?: string;
  email?: string;
  password?: string;
  phone_number?: string;
  birthday?: string;
  /**
   * "2" gives entity 2; another value, or none, gives 1.
   */
  gender?: string;
  origin?: string | string[];
  geoname_id?: string;
  language?: string;
  /** The account at an outside service by which the member comes. */
  auth_id?: string;
}

/**
 * An id that no identity carries gives undefined, and newMember then leaves connectBy unset.
 */
export const providerOf = (world: World, authid?: string) =>
  [...world.identities.values()].find(({ id }) => id === authid)?.provider;

export function newMember(world: World, form: NewMember): Member {
  const { firstname = '', email = '', password = '', birthday = '' } = form;
  if (!firstname.trim()) throw new Refusal(400, 'error_firstname_can_not_be_empty');
  if (!email.trim()) throw new Refusal(400, 'error_email_can_not_be_empty');
  // ageOf later splits this text at its dashes into numbers, so it relies on the shape.
  if (!/^\d{4}-\d\d-\d\d$/.test(birthday)) throw new Refusal(400, 'invalid_date');
  const now = new Date();
  // The uuid is one above the highest in use, and 5001 if nobody is numbered above 5000. An origin
  // of "3" becomes [3], and an unknown city falls back to the first French one.
  const member: Member = {
    uuid: Math.max(FIRST_NEW_MEMBER, ...world.members.keys()) + 1,
    entity: Number(form.gender) === 2 ? 2 : 1,
    name: firstname,
    firstName: firstname,
    email,
    phone: form.phone_number ?? '',
    password,
    puk: newPuk(),
    connectBy: providerOf(world, form.auth_id),
    language: form.language || 'en',
    birthdate: birthday,
    city: cityById(Number(form.geoname_id)) ?? citiesOf('FR')[0],
    createdAt: now,
    lastSeen: now,
    premium: false,
    elite: false,
    emailConfirmed: false,
    active: true,
    photoPrivate: false,
    faceVerified: false,
    looks: 'any',
    photos: [],
    me: { ...(form.origin && { origin: [form.origin].flat().map(Number) }) },
    you: {},
    summary: '',
    profileAnswers: [],
    account: {},
    preferences: {},
    countryFilter: { pays: [], enable: 0 },
    ageFilter: { enable: false, age_start: 18, age_end: 99 },
    boostsLeft: 1,
    superInvitationsLeft: 1,
  };
  // ageOf needs a whole member, hence the check this late, but still before the member is stored.
  if (ageOf(member) < 18) throw new Refusal(400, 'error_18_or_older');
  world.members.set(member.uuid, member);
  greet(world, member, now);
  return member;
}

/** The first message of every member comes from the service itself. */
export function greet(world: World, { uuid, language }: Member, createdAt: Date) {
  // The texts are fixed in the language the member has now; a later change of language doesn't
  // translate them.
  const title = say(language, 'welcome');
  world.serviceMessages.push({
    id: world.nextId(),
    to: uuid,
    title,
    type: 'info',
    createdAt,
    content: [
      { type: 'C_MODULE_TITLE', content: { text: title } },
      { type: 'C_MODULE_PARAGRAPH', content: { text: say(language, 'welcomeAdvice') } },
    ],
  });
}
