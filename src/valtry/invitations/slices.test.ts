/*
 * Checks the invitation reducers by calling them directly with actions, without a store or a saga.
 * A state starts from `undefined`, so each reducer supplies its own initial one, and is then
 * passed on from call to call. The invitations come from `invitation` and `range`, which give
 * every person a uuid ten times the invitation's id, so that removal by person can't be mistaken
 * for removal by id.
 */
import type { Id } from '../core/state/ids';
import { Utilisateur } from '../members/records';
import * as actions from './actions';
import { ContactRequest, InvitationState } from './contact-request';
import { receivedResults, sentResults } from './list-actions';
import { invitationSlices } from './slices';

const { receivedInvitations, sentInvitations, highlightedInvitations, refusedContactRequests } =
  invitationSlices;

const MAN = 1;
const WOMAN = 2;
/**
 * `invitation(3)` comes from person 30. An id given as a string still makes a numeric uuid: '20'
 * gives 200.
 */
const invitation = (id: Id, initBy = MAN) =>
  new ContactRequest({ id, initBy, from: new Utilisateur({ uuid: Number(id) * 10 }) });
/**
 * Both ends count: `range(20, 22)` makes 20, 21 and 22.
 */
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => invitation(from + index));
const idsOf = ({ data }: { data: ContactRequest[] | null }) => data?.map(({ id }) => id);

describe('a list of invitations', () => {
  // Shared by the tests below, so a reducer that changed it in place would upset the later ones.
  const held = receivedInvitations(undefined, receivedResults.success({ data: range(1, 20) }));

  it('offers a next page after every page that was not empty', () => {
    const again = receivedInvitations(held, receivedResults.success({ data: range(1, 20) }));
    expect(again.hasMore).toBe(true);
    // Invitation 20 is in both, so 20 held and 3 loaded make 22.
    const next = receivedResults.success({ data: range(20, 22), pageNumber: 20 });
    expect(idsOf(receivedInvitations(held, next))).toHaveLength(22);
    // Both are held already: a page that brings nothing new ends the list.
    const known = receivedResults.success({ data: range(1, 2), pageNumber: 20 });
    expect(receivedInvitations(held, known).hasMore).toBe(false);
    // Nothing is new here either, but this page begins at 15, before the end of the 20 held, and a
    // next one is still offered.
    const movedUp = receivedResults.success({ data: range(1, 20), pageNumber: 15 });
    expect(receivedInvitations(held, movedUp).hasMore).toBe(true);
  });

  it('puts real-time arrivals first, once, and keeps those sent short', () => {
    const arrival = { data: [invitation(30)], newfeed: true };
    expect(idsOf(receivedInvitations(held, receivedResults.success(arrival)))).toHaveLength(21);
    // The string '20' has to match the number 20 held, or the list would grow to 21.
    const known = { data: [invitation('20')], newfeed: true };
    expect(idsOf(receivedInvitations(held, receivedResults.success(known)))).toHaveLength(20);
    const nine = sentInvitations(undefined, sentResults.success({ data: range(1, 9) }));
    const ten = sentInvitations(nine, sentResults.success(arrival));
    expect(idsOf(ten)).toEqual([30, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
    // The sent list stops at ten: 31 comes in on top and 9 falls off the end. The received list
    // above was free to reach 21.
    const other = sentResults.success({ data: [invitation(31)], newfeed: true });
    expect(idsOf(sentInvitations(ten, other))).toEqual([31, 30, 1, 2, 3, 4, 5, 6, 7, 8]);
  });

  it('keeps what it holds when a page fails', () => {
    const failed = receivedInvitations(held, receivedResults.fail({ error: 'no' }));
    expect(failed).toMatchObject({ data: held.data, hasMore: true, error: 'no' });
  });

  // The third column is the direction as the member sees it. An invitation that a woman sent is
  // received by a man, so his writing is 'send'; one received from a man is dropped when his
  // message is 'received'.
  it.each([
    ['received', WOMAN, 'send'],
    ['received', MAN, 'received'],
    ['sent', MAN, 'send'],
    ['sent', WOMAN, 'received'],
  ] as const)('loses a %s invitation of side %i when the man writes', (list, initBy, writer) => {
    const [reduce, results] =
      list === 'sent' ? [sentInvitations, sentResults] : [receivedInvitations, receivedResults];
    const state = reduce(
      undefined,
      results.success({ data: [invitation(1, initBy), invitation(2)] }),
    );
    // '10' is the person of invitation 1, given as a string against the number held. Invitation 2,
    // from person 20, stays.
    expect(idsOf(reduce(state, results.realtime({ uuid: '10', typeMessage: writer })))).toEqual([
      2,
    ]);
    // A message in the other direction must hand back the very same state object, not just an
    // equal one.
    const other = writer === 'send' ? 'received' : 'send';
    expect(reduce(state, results.realtime({ uuid: 10, typeMessage: other }))).toBe(state);
  });
});

it('moves a refused invitation to the top of the refused, and an accepted one out', () => {
  const held = refusedContactRequests(
    undefined,
    actions.getContactRequestsRefusedSuccess(range(1, 2)),
  );
  // Invitation 2 is held already, so it has to move up instead of appearing twice.
  const refuse = actions.updateContactRequestSuccess(invitation(2), InvitationState.Refused);
  const refused = refusedContactRequests(held, refuse);
  expect(idsOf(refused)).toEqual([2, 1]);
  // The status can only come from the action, as `invitation` sets none.
  expect(refused.data?.[0].isRefused()).toBe(true);
  const accept = actions.updateContactRequestSuccess(invitation(2), InvitationState.Accepted);
  expect(idsOf(refusedContactRequests(refused, accept))).toEqual([1]);
  expect(idsOf(refusedContactRequests(refused, actions.removeRefusedContactRequest('10')))).toEqual(
    [2],
  );
});

it('forgets the last answer when the next one fails', () => {
  const { updateContactRequests } = invitationSlices;
  const accept = actions.updateContactRequestSuccess(invitation(1), InvitationState.Accepted);
  const accepted = updateContactRequests(undefined, accept);
  // `toEqual` passes over undefined fields, so `data` and `status` may be missing or undefined,
  // but mustn't keep the earlier answer.
  const failed = updateContactRequests(accepted, actions.updateContactRequestError('no'));
  expect(failed).toEqual({ isFetching: false, success: false, error: 'no' });
});

it('adds an unread invitation once', () => {
  const one = highlightedInvitations(undefined, actions.newHighlightedInvitation(invitation(1)));
  // The same id as a string adds nothing, and neither does an invitation without an id; both give
  // back the same object.
  expect(highlightedInvitations(one, actions.newHighlightedInvitation(invitation('1')))).toBe(one);
  expect(highlightedInvitations(one, actions.newHighlightedInvitation(new ContactRequest()))).toBe(
    one,
  );
  const two = highlightedInvitations(one, actions.newHighlightedInvitation(invitation(2)));
  expect(idsOf(two)).toEqual([2, 1]);
  expect(idsOf(highlightedInvitations(two, actions.removeHighlightedInvitation('10')))).toEqual([
    2,
  ]);
});
