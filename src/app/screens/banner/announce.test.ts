import { Preference } from '@dmrdev/valtry';
import { displayXmppMessage } from '@/app/helpers/dictionary';

import { announce } from './announce';
import type { Announcement } from './notice';

const everywhere = {
  screen: 'Discovery',
  activeTab: 'Discovery',
  viewer: { isMan: true, isPremium: true },
  preference: new Preference(),
  getDico: displayXmppMessage as never,
};

const say = (event: Announcement, changes: Partial<typeof everywhere> = {}) =>
  announce(event, { ...everywhere, ...changes })?.text;

const unwanted = (name: keyof Preference) => ({
  preference: Object.assign(new Preference(), { [name]: false }),
});

const visit = { type: 'visit', body: '{{pseudo}} is here', pseudo_from: 'Sara' };
const invitation = { type: 'contact_request', sub_type: 'accepted', body: 'Accepted' };
const reaction = { type: 'other', body: 'Liked' };

it.each([
  ['a visit, with the name for premium members', visit, {}, 'Sara is here'],
  [
    'without it for others',
    visit,
    { viewer: { isMan: true, isPremium: false } },
    'a_woman is here',
  ],
  ['a visit that the member wants no word of', visit, unwanted('pushOnlineVisit'), undefined],
  ['a visit on a quiet screen', visit, { screen: 'Chat' }, undefined],
  ['an event without content', { type: 'visit' }, {}, undefined],
  ['an invitation', invitation, {}, 'Accepted'],
  ['one beside the list of invitations', invitation, { activeTab: 'Demandes' }, undefined],
  [
    'one that a man wants no word of',
    invitation,
    unwanted('pushOnlineContactRequestAccepted'),
    undefined,
  ],
  [
    'a call request on a quiet screen',
    { type: 'call_request', body: 'ok' },
    { screen: 'Chat' },
    'ok',
  ],
  ['a reaction', { ...reaction, options: { feeling: 'joy', feeling_onlast: true } }, {}, 'Liked'],
  ['to an older message', { ...reaction, options: { feeling: 'joy' } }, {}, undefined],
  [
    'taken back',
    { ...reaction, options: { feeling: 'remove', feeling_onlast: true } },
    {},
    undefined,
  ],
])('announces %s', (_case, event, changes, text) =>
  expect(say(event, changes as never)).toBe(text),
);
