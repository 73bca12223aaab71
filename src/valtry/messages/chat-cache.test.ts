import { Utilisateur } from '../members/records';
import * as actions from './actions';
import { chatCache } from './chat-cache';
import { MessageDetail, MessageType, type MessageOptions } from './records';
import type { PendingMessage, ThreadUpdate } from './thread-update';

const me = new Utilisateur({ uuid: 1 });
const you = new Utilisateur({ uuid: 20 });

const message = (id: number, options?: MessageOptions) =>
  new MessageDetail({ id, threadId: 7, from: 20, to: 1, isRead: false, options });

const loaded = (...messages: MessageDetail[]) =>
  chatCache(undefined, actions.syncMessageDetailIntoStore(20, { id: 7, me, you, messages }));
const chatOf = (state: ReturnType<typeof loaded>) => state.precacheMessageDetail['20'];
const idsOf = (state: ReturnType<typeof loaded>) => chatOf(state).messages.map(({ id }) => id);

const sending = (options: MessageOptions, fields: Partial<PendingMessage> = {}) =>
  actions.sendMessageAttempt(true, { uuid: 20, threadId: 7, body: 'Hi', options, ...fields });
const accepted = (id: number, options: MessageOptions) =>
  actions.sendMessageSuccess(
    new MessageDetail({ id, threadId: 7, from: 1, to: 20, body: 'Hi', options }),
  );
const received = (fields: Partial<ThreadUpdate>) =>
  actions.sendMessageXmppSuccess(
    { id: 5, threadId: 7, from: you, to: 1, body: 'Hi', ...fields },
    true,
  );

describe('sending', () => {
  it('gives refused texts back in their order, and has nothing to give back of a photo', () => {
    const refused = ['One', '', 'Two'].reduce(
      (state, body, i) => {
        const options = { uuid: `a${i}`, temp_uuid: `t${i}` };
        const pending = chatCache(state, sending(options, { body }));
        return chatCache(pending, actions.sendMessageError('', 20, options.temp_uuid));
      },
      loaded(message(1)),
    );
    expect(idsOf(refused)).toEqual([1]);
    expect(chatOf(refused).returned).toMatchObject([{ body: 'One' }, { body: 'Two' }]);
    const resumed = chatCache(refused, actions.resumeMessage(20));
    expect(chatOf(resumed).returned).toMatchObject([{ body: 'Two' }]);
  });

  it.each([
    ['both refused', [false, false], 'wink'],
    ['the first alone accepted', [true, false], 'joy'],
    ['the second alone accepted', [false, true], 'sad'],
  ])('shows the reaction that the server knows: %s', (_, outcomes, expected) => {
    const reactions = ['joy', 'sad'].map((feeling) => ({
      feeling,
      parent_uuid: 'a',
      temp_uuid: feeling,
    }));
    const messages = [message(1, { uuid: 'a', feeling: 'wink' })];
    const page = actions.syncMessageDetailIntoStore(20, { id: 7, me, you, messages });
    const tried = [...reactions.map((options) => sending(options)), page].reduce(
      chatCache,
      loaded(message(1, { uuid: 'a' })),
    );
    expect(chatOf(tried).messages[0].options?.feeling).toBe('sad');
    const settled = reactions
      .map((options, i) =>
        outcomes[i] ? accepted(2, options) : actions.sendMessageError('', 20, options.temp_uuid),
      )
      .reduce(chatCache, tried);
    expect(chatOf(settled).messages[0].options?.feeling).toBe(expected);
  });

  it('shows a message at once and replaces it by the accepted one', () => {
    const pending = chatCache(loaded(message(1)), sending({ uuid: 'a', temp_uuid: 't' }));
    expect(chatOf(pending).messages[0]).toMatchObject({
      from: 1,
      to: 20,
      options: { sending: true, read: false },
    });
    for (const uuid of ['a', 'other']) {
      const sent = chatCache(pending, accepted(2, { uuid, temp_uuid: 't' }));
      expect(idsOf(sent)).toEqual(idsOf(pending));
      expect(chatOf(sent).messages[0].options).toEqual({ uuid, temp_uuid: 't' });
    }
  });

  it('puts an accepted photo in the place of its own placeholder', () => {
    const photo = (temp_uuid: string) => sending({ temp_uuid, ephemeral: 'loading' });
    const both = [photo('first'), photo('second')].reduce(chatCache, loaded());
    const sent = chatCache(both, accepted(2, { temp_uuid: 'first', ephemeral: 'p1' }));
    expect(chatOf(sent).messages.map(({ options }) => options)).toMatchObject([
      { temp_uuid: 'second', sending: true },
      { ephemeral: 'p1' },
    ]);
  });

  it.each(['a', 'other'])('shows a voice once that a page brings first, as "%s"', (uuid) => {
    const voice = { uuid, voice_uuid: 'v1' };
    const messages = [new MessageDetail({ id: 2, from: 1, options: voice }), message(1)];
    const state = [
      sending({ uuid: 'a', temp_uuid: 't', voice_uuid: 't' }),
      actions.syncMessageDetailIntoStore(20, { id: 7, me, you, messages }),
      accepted(2, { ...voice, temp_uuid: 't' }),
    ].reduce(chatCache, loaded(message(1)));
    expect(chatOf(state).messages.map(({ options }) => options?.voice_uuid)).toEqual([
      'v1',
      undefined,
    ]);
  });

  it('takes a refused message away, and nothing else', () => {
    const pending = chatCache(loaded(message(1)), sending({ temp_uuid: 't', voice_uuid: 't' }));
    expect(idsOf(chatCache(pending, actions.sendMessageError('no', 20, 't')))).toEqual([1]);
    expect(chatCache(pending, actions.sendMessageError('no'))).toBe(pending);
    expect(chatCache(pending, actions.sendMessageError('no', 20))).toBe(pending);
  });

  it('begins a conversation that has no thread yet', () => {
    const state = chatCache(undefined, sending({ temp_uuid: 't' }, { threadId: 0, me }));
    expect(chatOf(state)).toMatchObject({ me: { uuid: 1 }, numberOfNewMessage: 0 });
    expect(chatOf(state).id).toBeGreaterThan(0);
  });
});

describe('receiving', () => {
  it('puts a message first and leaves the others untouched', () => {
    const held = loaded(message(1), message(2));
    const state = chatCache(held, received({ options: { uuid: 'b' } }));
    expect(idsOf(state)).toEqual([5, 1, 2]);
    expect(chatOf(state).messages[1]).toBe(chatOf(held).messages[0]);
    expect(chatOf(state).numberOfNewMessage).toBe(1);
  });

  it('does not believe the message about its author', () => {
    const forged = { options: { id_from: 1 } };
    expect(chatOf(chatCache(loaded(), received(forged))).messages[0].from).toBe(20);
    const own = received({ isMe: true, myId: 1 });
    expect(chatOf(chatCache(loaded(), own)).messages[0].from).toBe(1);
  });

  it('adds no message for a reaction or for the state of a call request', () => {
    const held = loaded(message(1, { uuid: 'a' }), message(2));
    const reaction = received({ options: { feeling: 'heart', parent_uuid: 'a' } });
    const state = chatCache(held, reaction);
    expect(chatOf(state).messages.map(({ options }) => options?.feeling)).toEqual([
      'heart',
      undefined,
    ]);
    expect(chatCache(held, received({ id: undefined, callState: { status: 'pending' } }))).toBe(
      held,
    );
    const empty = chatCache(undefined, { type: 'START' });
    expect(chatCache(empty, reaction)).toBe(empty);
  });

  it('counts a revealed photo as no message', () => {
    const state = chatCache(loaded(), received({ type: MessageType.RevealPhoto }));
    expect(chatOf(state).numberOfNewMessage).toBe(0);
  });
});

it('appends older pages and keeps its own copy of what it holds', () => {
  const held = loaded(message(3, { feeling: 'heart' }), message(2));
  const page = { id: 7, me, you, messages: [message(1)] };
  const state = chatCache(held, actions.syncMessageDetailIntoStore('20', page, true));
  expect(idsOf(state)).toEqual([3, 2, 1]);
  expect(chatOf(state).messages[1]).toBe(chatOf(held).messages[1]);
});

it('marks what was read, each side by itself', () => {
  const own = new MessageDetail({ id: 2, from: 1, to: 20, isRead: false });
  const held = loaded(message(1), own);
  const readOf = (state: typeof held) => chatOf(state).messages.map(({ isRead }) => isRead);
  expect(readOf(chatCache(held, actions.meSeenMessageSuccess(7, '1', '20')))).toEqual([
    true,
    false,
  ]);
  const seen = chatCache(held, actions.seenMessageXmppSuccess(7, '20', 0));
  expect(readOf(seen)).toEqual([false, true]);
  expect(chatCache(seen, actions.seenMessageXmppSuccess(7, 20, 0))).toBe(seen);
});

it('finds a view-once photo by its id, and no message by an absent one', () => {
  const photo = message(1, { ephemeral: 'b7-1f' });
  const held = loaded(photo, message(2), message(3, { uuid: 'c' }));
  for (const seen of [
    actions.updateMessageDetailOptionsCache(20, { ephemeral: 'b7-1f', read: true }),
    actions.seenEphemeralMessageXmpp(7, 20, 'b7-1f'),
  ]) {
    const { messages } = chatOf(chatCache(held, seen));
    expect(messages.map(({ options }) => options?.read)).toEqual([true, undefined, undefined]);
  }
  expect(chatCache(held, actions.updateMessageDetailOptionsCache(20, { read: true }))).toBe(held);
});
