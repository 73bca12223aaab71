/*
 * Serves members' profiles and what one member does with another's: visits, skips, and taking a
 * skip back. Saving a profile splits the body into three sections: `changeAnswers` and
 * `readAnswers` handle `me` and `you`, and `changeAccount` the account, and the reply is built
 * from the member after these changes. Visits and skips are kept in `world` as one set of uuids
 * for each acting member, filled by `remember`.
 */
import { isYes } from '../http/form';
import { Refusal } from '../http/refusal';
import type { ProfileReply } from '../types';
import { numbers, readAnswers } from '../world/answers';
import type { Answers, Member } from '../world/member';
import { cityById } from '../world/places';
import { questionCatalogue } from '../world/questions';
import { say } from '../world/texts';
import { DAY, HOUR } from '../world/time';
import { profileReply } from '../world/views';
import type { World } from '../world/world';
import { done, type Area } from './area';

type WithUuid = { Params: { uuid: string } };
type Sections = { me?: Answers; you?: Answers; account?: Record<string, unknown> };

export const profileArea: Area = (app, world) => {
  app.get<WithUuid>('/v4/profile/:uuid', (request): ProfileReply => {
    const member = world.member(request.params.uuid);
    if (!member) throw new Refusal(404, 'error_invalid_response_object');
    return profileReply(world, member, request.member);
  });

  app.put<WithUuid & { Body: Sections }>('/v4/profile/:uuid', (request): ProfileReply => {
    const { member } = request;
    // Members may save their own profile alone. A uuid that is no number becomes NaN, which equals
    // nothing, and so ends here too.
    if (Number(request.params.uuid) !== member.uuid) throw new Refusal(403, 'error_try_again');
    const { me = {}, you = {}, account = {} } = request.body;
    // With 'moderatedBio' on, a new summary travels on under the name `summary_tmp`.
    // `changeAnswers` then finds no `summary` and leaves the shown text as it was.
    const { summary: summary_tmp, ...others } = me;
    const isHeldBack = summary_tmp !== undefined && world.isOn(member, 'moderatedBio');
    changeAnswers(member, isHeldBack ? { ...others, summary_tmp } : me);
    Object.assign(member.you, readAnswers('you', you));
    changeAccount(member, account);
    return {
      ...profileReply(world, member, member),
      ...done(say(member.language, 'profileSaved')),
    };
  });

  app.put<WithUuid>('/v4/visit/:uuid', (request) => {
    const visited = world.member(request.params.uuid);
    // A second visit adds nothing to the set, yet the visited member is told again. An unknown
    // uuid is passed over and gets the same empty reply.
    if (visited) remember(world.visits, request.member.uuid, visited.uuid);
    if (visited) world.publish(visited.uuid, { type: 'visit', id_from: request.member.uuid });
    return {};
  });

  app.put<WithUuid>('/v4/profile/skip/:uuid', (request) => {
    // Stored as a number, because a set tells '42' from 42: the route for going back deletes with
    // `Number` as well and would miss a string.
    remember(world.skipped, request.member.uuid, Number(request.params.uuid));
    return {};
  });

  app.put<WithUuid>('/v4/profile/back/:uuid', ({ member, params }) => {
    // Zero or an unset count stays as it is, so the count does not fall below zero.
    if (member.secondChancesLeft) member.secondChancesLeft -= 1;
    world.skipped.get(member.uuid)?.delete(Number(params.uuid));
    return { success: true };
  });

  app.get('/v4/profile-questions', (request) => questionCatalogue(request.member.language));

  type Answered = { Body: { answers?: { question_id: number; content: string }[] } };
  app.post<Answered>('/v4/profile-questions/answer', (request) => {
    // The sent list replaces the earlier answers as a whole; a body without `answers` clears them.
    // Answers of blanks alone are dropped, the others keep their text untrimmed.
    request.member.profileAnswers = (request.body.answers ?? [])
      .filter(({ content }) => content.trim() !== '')
      .map(({ question_id, content }) => ({ questionId: Number(question_id), content }));
    return done('');
  });

  app.post('/v4/profile/report/content', ({ member }) => ({
    message: say(member.language, 'reported'),
  }));

  app.get<WithUuid>('/v4/translate/bio/:uuid', (request) => {
    const member = world.member(request.params.uuid);
    return { translation: member?.summary ?? '', source: member?.language ?? '' };
  });

  app.post<{ Body: { firstname?: string } }>('/v4/account/username', (request) => {
    const firstName = request.body.firstname?.trim();
    if (!firstName) throw new Refusal(400, 'error_firstname_can_not_be_empty');
    const { member } = request;
    // The first change sets this field to false, and just that value blocks another. A member on
    // whom it was never set can still change the name.
    if (member.account.display_update_firstname === false)
      throw new Refusal(400, 'you_already_changed_it_once');
    Object.assign(member, { firstName, name: firstName });
    member.account.display_update_firstname = false;
    return done(say(member.language, 'profileSaved'));
  });
};

function remember(lists: World['visits'], uuid: number, other: number) {
  // `add` returns the set itself, so one line stores a new set or puts the same one back.
  const list = lists.get(uuid) ?? new Set();
  lists.set(uuid, list.add(other));
}

/**
 * `answers` is a fresh object made by the rest pattern, so the deletes below do not reach the
 * caller's body. An empty summary clears the text, while an empty birthdate is ignored. The city
 * stays when `cityById` finds none.
 */
function changeAnswers(member: Member, { summary, location, birthdate, ...answers }: Answers) {
  if (summary !== undefined) member.summary = String(summary);
  if (birthdate) member.birthdate = String(birthdate);
  member.city = cityById(Number(location)) ?? member.city;
  // These two belong to the account and are stored as numbers, '1' as 1. They are deleted so that
  // they do not go into `member.me` as well.
  for (const name of ['measurement_system', 'encourage_modal_show']) {
    if (answers[name] !== undefined) member.account[name] = Number(answers[name]);
    delete answers[name];
  }
  Object.assign(member.me, readAnswers('me', answers));
}

function changeAccount(member: Member, account: Record<string, unknown>) {
  const { mise_avant, incognito_enable, ...rest } = account;
  // A boost costs one of `boostsLeft` and runs for an hour from now; a new one during a running
  // boost does not add its hour to the old end. With none left the refusal comes before anything
  // of the account is changed.
  if (Number(mise_avant) === 1) {
    if (member.boostsLeft === 0) throw new Refusal(400, 'error_try_again');
    member.boostsLeft -= 1;
    member.boostUntil = new Date(Date.now() + HOUR);
  }
  // Leaving the field out changes nothing. A yes sets the end 30 days from now, and any other
  // value ends the incognito time.
  if (incognito_enable !== undefined) {
    member.incognitoUntil = isYes(incognito_enable) ? new Date(Date.now() + 30 * DAY) : undefined;
  }
  Object.assign(member.account, numbers(rest));
}
