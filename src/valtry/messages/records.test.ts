import { buildCanSend } from './chat-rights';
import { compareLastMessage } from './last-message';
import { buildMessageDetailFromJson, buildMessageFromJson, MessageDetail } from './records';

it.each([
  [{ feeling_onlast: 'true' }, { feeling_onlast: true }],
  [{ feeling_onlast: 'no' }, { feeling_onlast: false }],
  [{ read: '0' }, { read: false }],
  [{ sending: true, giphy: {}, meters: [1, {}] }, { meters: [1] }],
  [{ ephemeral_captured: '1' }, { ephemeral_captured: true }],
  [
    { virtualdate_from: '42', uuid: 'a' },
    { virtualdate_from: 42, uuid: 'a' },
  ],
  [
    { back_options: { giphy: 'g', subject: 'Salam', sending: true } },
    { back_options: { giphy: 'g', subject: 'Salam' } },
  ],
  ['text', undefined],
])('reads the options %j', (options, expected) => {
  expect(buildMessageDetailFromJson({ options }, 1).options).toEqual(expected);
});

it('says in development which messages nothing will show', () => {
  const { env } = process;
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  process.env = { ...env, NODE_ENV: 'development' };
  buildMessageDetailFromJson({ options: { uuid: 'a', call_status: 'ended' } }, 1);
  expect(warn).not.toHaveBeenCalled();
  buildMessageDetailFromJson({ options: { uuid: 'a', place: 'Paris' } }, 1);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('not shown'));
  process.env = env;
  warn.mockRestore();
});

it('takes a message without a type for text, and keeps the others', () => {
  expect(buildMessageDetailFromJson({ FROM: '5' }, 1)).toMatchObject({ type: 1, from: 5 });
  expect(buildMessageDetailFromJson({ type: 0 }, 1).type).toBe(0);
});

it('reads "0" as a no', () => {
  const sent = { id: '1', isSuper: '0', isNotInteract: '0', isNotReply: '0', WITH: { uuid: 8 } };
  const read = { id: 1, isSuper: false, isNotInteract: false, isNotReply: false };
  expect(buildMessageFromJson(sent)).toMatchObject(read);
  const rights = buildCanSend({
    xmpp: { can: '0', force_api: '1' },
    audio_call: { can: '1', blocked_me: '0', hide_notice: { pending: '1' } },
  });
  expect(rights).toMatchObject({
    can: false,
    forceApi: true,
    audioCall: { can: true, blocked_me: 0, hide_notice: { pending: 1 } },
  });
});

describe('the newest cached message', () => {
  const thread = (subject: string, options: object) =>
    buildMessageFromJson({ id: 1, subject, options, WITH: { uuid: 8 } });
  const message = (body: string, options: object, from = 5) =>
    new MessageDetail({ body, from, options });

  it.each([
    ['has the same text', thread('Hello...', {}), message('Hello you', {}), true],
    ['has another text', thread('Hello...', {}), message('Hi', {}), false],
    ['has another id', thread('', { uuid: 'a' }), message('', { uuid: 'b' }), false],
    ['came from the partner', thread('Hello', {}), message('Hi', {}, 8), true],
  ])('%s', (_, listed, cached, expected) => {
    expect(compareLastMessage([listed], cached, 8)).toBe(expected);
    expect(compareLastMessage([listed], cached, 9)).toBe(true);
  });
});
