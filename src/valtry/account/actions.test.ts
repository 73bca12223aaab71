/*
 * Runs the success hooks of account actions through runHook and checks what they dispatch. Two of
 * the tests also fold the dispatched actions through the root reducer, and so check the resulting
 * state and the device storage as well.
 */
import { initialState, runHook, stored, withDevice } from '../testing/run-hook';
import { rootReducer } from '../vindara/root-reducer';
import * as actions from './actions';

withDevice();

it('takes a blocked member out of everything that the app shows', async () => {
  const { actions: done } = await runHook(actions.blockPerson('42').onSuccessHook, { success: {} });
  // toEqual compares the whole list in order, so moving a put within blockPerson fails here too.
  // An action that has a ptype is named by it, the others by their type.
  expect(done.map(({ ptype, type }) => ptype ?? type)).toEqual([
    'RENEW_INVITATIONS',
    'GET_CAN_SEND_MESSAGE',
    'blacklist',
    'REQUEST_API_receivedInvitations_REMOVE_ITEM',
    'REQUEST_API_sentInvitations_REMOVE_ITEM',
    'REMOVE_REFUSED_CONTACT_REQUEST',
    'UPDATE_REPLY_MESSAGE',
    'DELETE_MESSAGES_SUCCESS',
    'REQUEST_API_blockPerson_SUCCESS',
  ]);
});

it('keeps preferences whose reply says nothing of messages', async () => {
  const reply = { CONTENT: { params: { email_smile: false } } };
  const load = await runHook(actions.getMyProfilePreferences().onSuccessHook, reply);
  const state = load.actions.reduce(rootReducer, initialState());
  // email_smile comes from the reply; push_online_message is missing there, so pushOnlineMessage
  // has its default, true.
  expect(state.preference.data).toMatchObject({ emailSmile: false, pushOnlineMessage: true });
  // An absent push_online_message must not be written to storage.
  expect(stored.size).toBe(0);
});

it('tells the rest of the app when the member wants no messages announced', async () => {
  const { payload, onSuccessHook } = actions.putMyProfilePreferences({ pushOnlineMessage: false });
  expect(payload).toEqual({ push_online_message: false });
  const reply = { CONTENT: { params: { push_online_message: false } } };
  const { actions: done } = await runHook(onSuccessHook, reply);
  const state = done.reduce(rootReducer, initialState());
  expect(state.sharedInfo.pushOnlineMessage).toBe(false);
  expect(state.updatedReferences.data).toEqual(reply);
  expect([...stored]).toEqual([['pushOnlineMessage', 'false']]);
});

it('removes a reported member only when they are to be blocked', async () => {
  const report = (blacklist: number) =>
    runHook(actions.reportMessage(7, { to: '42', blacklist }).onSuccessHook, {});
  // The report names member 42 both times; a blacklist of 0 is falsy and ends the hook right after
  // the result.
  expect((await report(0)).types).toEqual(['REQUEST_API_reportMessage_SUCCESS']);
  expect((await report(1)).types).toContain('DELETE_MESSAGES_SUCCESS');
});
