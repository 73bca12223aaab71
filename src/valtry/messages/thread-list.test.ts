import { Utilisateur } from '../members/records';
import * as actions from './actions';
import { buildMessageFromJson, MessageType, type Message, type MessageOptions } from './records';
import { threadList } from './thread-list';
import type { ThreadUpdate } from './thread-update';

const TIME = '2026-01-01 12:00:00';
const partner = (uuid: number | string) => new Utilisateur({ uuid: uuid as number });

const thread = (id: number, fields: Partial<Message> = {}): Message => ({
  id,
  subject: `last of ${id}`,
  update: TIME,
  isRead: true,
  unreadMessage: 0,
  isSuper: false,
  isNotInteract: false,
  isNotReply: false,
  callState: null,
  user: partner(id * 10),
  options: undefined,
  ...fields,
});

const listed = (...threads: Message[]) =>
  threadList(undefined, actions.getMessagesSuccess({ messages: threads, linkable: true }));
const idsOf = (state: ReturnType<typeof listed>) => state.data.map(({ id }) => id);

const received = (uuid: number | string, fields: Partial<ThreadUpdate> = {}, isPremium = true) =>
  actions.sendMessageXmppSuccess(
    { id: 1, threadId: 99, from: partner(uuid), body: 'Salam', update: TIME, ...fields },
    isPremium,
  );

describe('pages', () => {
  it('replaces the list by a first page, and appends only new partners of a later one', () => {
    const page = { messages: [thread(2), thread(4)], linkable: true };
    const state = threadList(listed(thread(1), thread(2)), actions.getMessagesSuccess(page, 20));
    expect(idsOf(state)).toEqual([1, 2, 4]);
    expect(threadList(state, actions.getMessagesSuccess(page, 3)).hasMore).toBe(false);
    expect(idsOf(threadList(state, actions.getMessagesSuccess(page)))).toEqual([2, 4]);
  });

  it('keeps the list after a failure, and goes on taking messages', () => {
    const failed = threadList(listed(thread(1)), actions.getMessagesError('error_try_again'));
    expect(idsOf(threadList(failed, received(20)))).toEqual([99, 1]);
  });
});

describe('a message of the chat server', () => {
  it('moves its conversation to the front and counts it as unread', () => {
    const held = listed(thread(1), thread(2), thread(3));
    const once = threadList(held, received('20'));
    expect(idsOf(once)).toEqual([2, 1, 3]);
    expect(once.data[0]).toMatchObject({ subject: 'Salam', isRead: false, unreadMessage: 1 });
    expect(once.data[1]).toBe(held.data[0]);
    expect(threadList(once, received(20)).data[0].unreadMessage).toBe(2);
    const sent = { id: 4, unreadMessage: '2', WITH: { uuid: 40 } };
    const two = listed(buildMessageFromJson(sent));
    expect(threadList(two, received(40)).data[0].unreadMessage).toBe(3);
    expect(threadList(once, received(20, { isMe: true })).data[0]).toMatchObject({
      isRead: true,
      unreadMessage: 0,
    });
  });

  it('takes the place of an older conversation with the same partner', () => {
    expect(idsOf(threadList(listed(thread(1), thread(2)), received(20, {}, false)))).toEqual([
      99, 1,
    ]);
  });

  it('counts a message once that the list came with', () => {
    const options = { uuid: 'last' };
    const held = listed(thread(2, { options, isRead: false, unreadMessage: 3 }));
    expect(threadList(held, received(20, { options })).data[0].unreadMessage).toBe(3);
  });

  it('starts no conversation for a revealed photo', () => {
    const revealed = { type: MessageType.RevealPhoto };
    const held = listed(thread(1), thread(2));
    const state = threadList(held, received(20, revealed));
    expect(state.data[0]).toMatchObject({ subject: 'last of 2', isRead: true });
    expect(threadList(held, received(70, revealed))).toBe(held);
  });

  it('shows a reaction to the last message only, and takes it back', () => {
    const options: MessageOptions = { uuid: 'm1' };
    const held = listed(thread(1), thread(2, { options }));
    const reaction = { feeling: 'heart', feeling_onlast: true, parent_uuid: 'm1' };
    const liked = threadList(held, received(20, { body: 'likes it', options: reaction }));
    expect(idsOf(liked)).toEqual([1, 2]);
    expect(liked.data[1]).toMatchObject({ subject: 'likes it', isRead: false });

    const back_options = { subject: 'last of 2' } as MessageOptions;
    const taken = { ...reaction, feeling: 'remove', back_options };
    expect(threadList(liked, received(20, { options: taken })).data[1]).toMatchObject({
      subject: 'last of 2',
      isRead: true,
      options: { feeling: undefined },
    });
    expect(threadList(held, received(20, { options: { feeling: 'heart' } }))).toBe(held);
    const own = threadList(held, received(20, { isMe: true, body: 'likes it', options: reaction }));
    expect(own.data[1]).toMatchObject({ subject: 'likes it', isRead: true });
  });

  it('does not call a conversation unread because a call request was cancelled', () => {
    const asked = (status: string) => received(20, { callState: { status } });
    const held = listed(thread(1), thread(2));
    expect(threadList(held, asked('cancelled')).data[0]).toMatchObject({ id: 2, isRead: true });
    expect(threadList(held, asked('pending')).data[0]).toMatchObject({ id: 2, isRead: false });
    expect(threadList(held, received(70, { callState: { status: 'pending' } }))).toBe(held);
  });
});

describe('a message of the member', () => {
  const sent = (fields: Partial<actions.SentMessage>) =>
    actions.sendMessageSuccess({ to: 20, threadId: 7, body: 'Hello', ...fields });

  it('gives a conversation without thread its id, and puts it first', () => {
    const state = threadList(listed(thread(1), thread(0, { user: partner(20) })), sent({}));
    expect(state.data[0]).toMatchObject({ id: 7, subject: 'Hello', isRead: true });
    expect(idsOf(state)).toEqual([7, 1]);
  });

  it('begins a conversation, but not by a reaction or without a thread', () => {
    const held = listed(thread(1));
    const options = { pseudo_to: 'Amina' };
    expect(threadList(held, sent({ options, from_entity: 1 })).data[0].user).toMatchObject({
      uuid: 20,
      name: 'Amina',
      entity: 2,
    });
    expect(threadList(held, sent({ options: { feeling: 'heart' } }))).toBe(held);
    expect(threadList(held, sent({ threadId: 0 }))).toBe(held);
    // A new thread with the same partner takes the place of the old one.
    expect(idsOf(threadList(listed(thread(1), thread(2)), sent({})))).toEqual([7, 1]);
  });

  it('says nothing of a view-once photo', () => {
    const options = { ephemeral: 'p1' };
    const state = threadList(listed(thread(7, { user: partner(20) })), sent({ options }));
    expect(state.data[0].subject).toBe('');
  });
});

it('opens a conversation by an invitation, in its place by time, once', () => {
  const held = listed(thread(1, { update: '2026-01-03 12:00:00' }), thread(2));
  const invite = (uuid: number) =>
    actions.addLaterThreadIntoStore({
      from: partner(uuid),
      threadId: 5,
      dateUpdated: '2026-01-02 12:00:00',
    });
  expect(idsOf(threadList(held, invite(50)))).toEqual([1, 5, 2]);
  expect(threadList(held, invite(20))).toBe(held);
});

it('marks a conversation as read, and a partner as blocked', () => {
  const held = listed(thread(1), thread(2, { isRead: false, unreadMessage: 3 }));
  expect(threadList(held, actions.seenMessageXmpp(2, '20')).data[1]).toMatchObject({
    isRead: true,
    unreadMessage: 0,
  });
  expect(threadList(held, actions.seenMessageXmpp(2, 10))).toBe(held);

  const blocked = threadList(held, actions.updateReplyMessage(0, 20, false));
  expect(blocked.data[1].user.link).toBe('IGNORE');
  const free = threadList(blocked, actions.updateReplyMessage(0, 20, true, true));
  expect(free.data[1].user.link).toBeUndefined();
});

it('deletes conversations by their partners', () => {
  const held = listed(thread(1), thread(2));
  expect(
    idsOf(threadList(held, actions.deleteMessagesSuccess([{ id: '', uuid: '20' }], {}))),
  ).toEqual([1]);
  expect(threadList(held, actions.deleteMessagesSuccess([], {}))).toBe(held);
});
