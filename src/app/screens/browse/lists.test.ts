import {
  getRecommendUsers,
  getRecommendUsersAttempt,
  getRecommendUsersError,
  getRecommendUsersSuccess,
  rootReducer,
  Utilisateur,
} from '@dmrdev/valtry';

import { askNextPage, findNext } from './lists';
import { getNextFeedPromo } from './promos/rotation';

const members = (...uuids: number[]) => uuids.map((uuid) => new Utilisateur({ uuid }));

test.each([
  ['the one after', [1, 2, 3], { index: 1, uuid: 2 }, 2],
  ['the one after, also where an id came as text', [1, 2, 3], { index: 1, uuid: '2' }, 2],
  ['nobody at the end', [1, 2, 3], { index: 2, uuid: 3 }, -1],
  ['not the same again where two pages meet', [1, 2, 2, 3], { index: 1, uuid: 2 }, 3],
  ['not the shown one when the list begins anew', [2, 3], { index: -1, uuid: 2 }, 1],
  ['whoever took the place of a member who left', [1, 3, 4], { index: 1, uuid: 2 }, 1],
  ['the one after, when an earlier member has left', [2, 3, 4], { index: 1, uuid: 2 }, 1],
])('next comes %s', (_, uuids, cursor, next) => {
  expect(findNext(members(...uuids), cursor, cursor.uuid)).toBe(next);
});

test('a page is asked for once, again when it failed, and never after an empty one', () => {
  let state = rootReducer(undefined, getRecommendUsersSuccess(members(1)));
  const after = (...actions: { type: string }[]) => {
    state = actions.reduce(rootReducer, state);
    return askNextPage(state, 'recommend');
  };
  const second = getRecommendUsers({ start: 10, size: 10 }, false);
  expect(after()).toEqual(second);
  expect(after(second, getRecommendUsersAttempt())).toBeUndefined();
  expect(after(getRecommendUsersError('lost'))).toEqual(second);
  // Of that page another list shows everybody already.
  expect(after(getRecommendUsersSuccess([], members(1)))).toBeDefined();
  expect(after(getRecommendUsersSuccess([]))).toBeUndefined();
});

test.each([
  [{}, undefined, 'boost'],
  [{}, 'incognito', 'superInvitation'],
  [{ boostNumberRemain: 1 }, 'superInvitation', 'incognito'],
  [{ boost: 1, boostRemain: 5, superInvitationRemain: 1 }, 'incognito', 'incognito'],
  [{ boostNumberRemain: 1, canEditIncognito: true, superInvitationRemain: 1 }, 'boost', undefined],
] as const)('a member with %j is offered, after %s, %s', (me, last, next) => {
  expect(getNextFeedPromo(new Utilisateur(me), last)).toBe(next);
});
