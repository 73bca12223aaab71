/*
 * Checks the walk through the member lists without any screen: which member comes next, when
 * another page is asked for, and which product card is due. The functions under test are given
 * plain lists, cursors or reducer states. Only the second test goes through ListUserService, whose
 * cursor and passed members are shared state, so its calls depend on their order.
 */
import {
  getRecommendUsers,
  getRecommendUsersAttempt,
  getRecommendUsersError,
  getRecommendUsersSuccess,
  ListUserService,
  rootReducer,
  Utilisateur,
} from '@dmrdev/valtry';

import { askNextPage, findNext } from './lists';
import { getNextFeedPromo } from './promos/rotation';

const members = (...uuids: number[]) => uuids.map((uuid) => new Utilisateur({ uuid }));

// Each row holds the list, the cursor and the expected place, not the expected id. Take [1, 3, 4]
// with member 2 at index 1: place 1 now holds 3 and 2 is nowhere, so the search starts at 1 itself
// and finds 3 there.
test.each([
  ['the one after', [1, 2, 3], { index: 1, uuid: 2 }, 2],
  ['the one after, also where an id came as text', [1, 2, 3], { index: 1, uuid: '2' }, 2],
  ['nobody at the end', [1, 2, 3], { index: 2, uuid: 3 }, -1],
  ['not the same again where two pages meet', [1, 2, 2, 3], { index: 1, uuid: 2 }, 3],
  ['not the shown one when the list begins anew', [2, 3], { index: -1, uuid: 2 }, 1],
  ['whoever took the place of a member who left', [1, 3, 4], { index: 1, uuid: 2 }, 1],
  ['the one after, when an earlier member has left', [2, 3, 4], { index: 1, uuid: 2 }, 1],
  ['nobody who was passed over meanwhile', [1, 2, 3], { index: -1, uuid: 2, passed: ['1'] }, 2],
])('next comes %s', (_, uuids, cursor, next) => {
  expect(findNext(members(...uuids), cursor, cursor.uuid)).toBe(next);
});

test('a list that begins anew brings nobody a second time who is passed over from then on', () => {
  // Moves the cursor the way a refusal does: to the next member, with isRefused telling the
  // service that the one before was passed over.
  const passOverTo = (uuid: number, list: number[]) => {
    const index = list.indexOf(uuid);
    ListUserService.setNavigateInfo({ index, uuid, list: 'recommend', isRefused: true });
  };
  // At the end of the list findNext gives -1, and list[-1] is undefined, which ends the loop
  // below.
  const next = (list: number[]) =>
    list[findNext(members(...list), ListUserService.getNavigateInfo(), ListUserService.getUuid())];
  const first = [1, 2, 3, 4, 5, 6];
  ListUserService.setNavigateInfo({ index: 0, uuid: 1, list: 'recommend' });
  // Goes to 2, 3, 4 and 5 in turn, so 1 to 4 have been passed over when forgetPassed is called.
  first.slice(1, 5).forEach((uuid) => passOverTo(uuid, first));
  ListUserService.forgetPassed();
  passOverTo(6, first);
  // As the server had it before it heard of 4 and 5; the first ones may come again.
  const anew = [4, 1, 6, 5, 7];
  // With -1 the walk starts from the first entry, while 6 still counts as the one on display.
  ListUserService.setCurrentIndex(-1);
  const walked = [];
  for (let uuid = next(anew); uuid; uuid = next(anew)) {
    walked.push(uuid);
    passOverTo(uuid, anew);
  }
  // Of [4, 1, 6, 5, 7], 4 and 5 are still remembered as passed over and 6 was on display; 1 was
  // forgotten and may return.
  expect(walked).toEqual([1, 7]);
});

test('a page is asked for once, again when it failed, and never after an empty one', () => {
  let state = rootReducer(undefined, getRecommendUsersSuccess(members(1)));
  // Runs the actions through the reducer and keeps the state, so each expectation builds on the
  // ones before it.
  const after = (...actions: { type: string }[]) => {
    state = actions.reduce(rootReducer, state);
    return askNextPage(state, 'recommend');
  };
  const second = getRecommendUsers({ start: 10, size: 10 }, false);
  expect(after()).toEqual(second);
  expect(after(second, getRecommendUsersAttempt())).toBeUndefined();
  // The failed page's criteria already start at 10. The error keeps askNextPage from adding
  // another 10, which would skip that page.
  expect(after(getRecommendUsersError('lost'))).toEqual(second);
  // Of that page another list shows everybody already.
  expect(after(getRecommendUsersSuccess([], members(1)))).toBeDefined();
  expect(after(getRecommendUsersSuccess([]))).toBeUndefined();
});

// In the third row the cycle wraps round after superInvitation: boost comes first but is held, as
// one is in stock, so incognito is next. In the last row all three are held and there is nothing
// to offer.
test.each([
  [{}, undefined, 'boost'],
  [{}, 'incognito', 'superInvitation'],
  [{ boostNumberRemain: 1 }, 'superInvitation', 'incognito'],
  [{ boost: 1, boostRemain: 5, superInvitationRemain: 1 }, 'incognito', 'incognito'],
  [{ boostNumberRemain: 1, canEditIncognito: true, superInvitationRemain: 1 }, 'boost', undefined],
] as const)('a member with %j is offered, after %s, %s', (me, last, next) => {
  expect(getNextFeedPromo(new Utilisateur(me), last)).toBe(next);
});
