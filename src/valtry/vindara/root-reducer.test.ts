/*
 * Checks the root reducer on whole trees: how it completes a partial one, when it hands back the
 * very same object, and what a logout clears. The cases share two trees built once, `start` and
 * `used`, so the reducer must never mutate its input. Comparing slices with `start` by reference
 * shows which ones an action has rebuilt.
 */
import { setReduxData } from '../core/request-actions';
import { changeFormField } from '../core/state/form';
import { resetMemberData } from '../core/state/member-data';
import { getDiscoveryGetUsersSuccess } from '../discovery/actions';
import { DiscoveryCriteria } from '../discovery/records';
import { getContactRequestsRefusedSuccess } from '../invitations/actions';
import { ContactRequest } from '../invitations/records';
import { Utilisateur } from '../members/records';
import { setCanSendMessage, typingMessageXmppSuccess } from '../messages/actions';
import { setAppliedPromoCode } from '../offers/actions';
import { getSigninAttempt, setAuthInfo } from '../session/actions';
import { rootReducer, type ApplicationState } from './root-reducer';

/**
 * `undefined` is not a whole tree, so this goes through `combineReducers`, where each slice
 * supplies its initial state.
 */
const start = rootReducer(undefined, { type: 'START' });

it('starts with the slices that the screens know', () => {
  expect(Object.keys(start)).not.toHaveLength(0);
  expect(start.inconigtoTooltip).toEqual({ open: false });
});

it('fills what a tree lacks and keeps what it has', () => {
  const given = { appliedPromoCode: { code: 'EID' } };
  // A tree with a single key fails the slice count, so `combineReducers` fills in the rest while
  // the given promo code stays.
  expect(rootReducer(given, { type: 'START' })).toEqual({ ...start, ...given });
});

it('gives the same tree back when nothing changes', () => {
  expect(rootReducer(start, { type: 'NO_ACTION' })).toBe(start);
  // `toBe` asks for the same object: an equal copy would fail, and would look like a change to
  // anyone comparing by reference.
  expect(rootReducer(start, setReduxData('readNotification', { data: 1 }))).toBe(start);
});

it('keeps the slices that an action does not concern', () => {
  const next = rootReducer(start, setAppliedPromoCode('EID'));
  const changed = Object.keys(start).filter(
    (name) => next[name as keyof ApplicationState] !== start[name as keyof ApplicationState],
  );
  expect(changed).toEqual(['appliedPromoCode']);
});

describe('forgetting the member', () => {
  // Folds the actions one after another from `start`, so `used` carries the traces of all of them
  // at once.
  const used = [
    getDiscoveryGetUsersSuccess([new Utilisateur({ uuid: 1 })], new DiscoveryCriteria(), false),
    getContactRequestsRefusedSuccess([new ContactRequest()]),
    setReduxData('blacklist', { data: [1] }),
    setReduxData('subscription', { data: { type: 'premium' } }),
    setReduxData('preference', { data: { pushOnlineMessage: true } }),
    setCanSendMessage({ can: false }, 1),
    typingMessageXmppSuccess({ threadId: 1, state: true, uuid_from: 1 }),
    setAppliedPromoCode('EID'),
    setAuthInfo({ token: 'secret', uuid: 1 }),
    changeFormField('signup', 'signUpPassword', 'secret'),
    getSigninAttempt(true),
    setReduxData('countries', { data: ['FR'] }),
  ].reduce<ApplicationState>(rootReducer, start);

  it('leaves nothing of them at a logout, and keeps what everybody shares', () => {
    expect(rootReducer(used, resetMemberData())).toEqual({ ...start, countries: used.countries });
  });

  it('lets a sign-in that is under way go on', () => {
    const next = rootReducer(used, resetMemberData(true));
    // With `true` the token, the typed form and the sign-in attempt survive beside the countries,
    // while the promo code 'EID', for one, is gone.
    const { auth, countries, form, signin } = used;
    expect(next).toEqual({ ...start, auth, countries, form, signin });
  });
});
