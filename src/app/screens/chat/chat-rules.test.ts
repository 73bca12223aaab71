import dayjs from 'dayjs';

import { MessageDetail, MessageType, type CanSend, type MessageOptions } from '@dmrdev/valtry';

import { getCallWait } from './calls/missed-call-wait';
import { hasInsult } from './composer/insults';
import { toParentMessage, toReaction } from './outgoing';
import { getDateHeader, getRowOptions } from './rows/row-rules';
import { getBarHeights } from './voice/waveform';

const [ME, HER] = [1, 2];
const now = Math.floor(Date.now() / 1000);

const message = (options: MessageOptions, fields: Partial<MessageDetail> = {}) =>
  new MessageDetail({ from: HER, body: 'Salam', options: { uuid: 'a', ...options }, ...fields });
const photo = (read_at?: number) => message({ ephemeral: 'p', read_at });
const voice = message({ voice_uuid: 'v', voice_length: '00:03', meters: [1], duration: 3 });

describe('the options of a message', () => {
  const ANSWER = ['allowResponse', 'canReply', 'canOptions'];
  const ALL = [...ANSWER, 'canReport'];

  test.each<[string, MessageDetail, CanSend & { isRecordingVoice?: boolean }, string[]]>([
    ['her text', message({}), {}, ANSWER],
    ['my own', message({}, { from: ME }), {}, []],
    ['a text without an id', message({ uuid: undefined }), {}, []],
    ['a revealed photo', message({}, { type: MessageType.RevealPhoto }), {}, []],
    ['a call', message({ call_status: 'ended' }), {}, []],
    ['an unopened photo', photo(), {}, []],
    ['a photo opened today', photo(now - 86_000), {}, ALL],
    ['a photo opened a day ago', photo(now - 86_400), {}, ANSWER],
    ['a voice where nobody may write', voice, { can: false }, ['canOptions', 'canReport']],
    ['a voice that may not be reported', voice, { canReport: false }, ANSWER],
    ['a voice while I record', voice, { isRecordingVoice: true }, ['allowResponse', 'canOptions']],
  ])('%s', (_, about, { isRecordingVoice = false, ...rights }, offered) => {
    const situation = { uuid: HER, isRecordingVoice, rights: { can: true, ...rights } };
    const options = Object.entries(getRowOptions(about, situation));
    expect(options.flatMap(([name, isOn]) => (isOn ? name : [])).sort()).toEqual(
      [...offered].sort(),
    );
  });
});

test('an answer quotes a voice only with its length, a photo with the time of its opening', () => {
  expect(toParentMessage(voice)).toMatchObject({ uuid: 'a', voice: 'v', duration: 3 });
  expect(toParentMessage(message({ voice_uuid: 'v' }))).toEqual({ uuid: 'a', body: 'Salam' });
  expect(toParentMessage(photo(7))).toMatchObject({ ephemeral: 'p', read_at: 7 });
});

test('the same reaction again takes it back, and tells the list what to show instead', () => {
  const liked = message({ feeling: 'joy' });
  const newest = message({ uuid: 'b' }, { body: 'Later' });
  expect(toReaction('wink', liked, liked)).toEqual({
    feeling: 'wink',
    parent_uuid: 'a',
    feeling_onlast: true,
  });
  expect(toReaction('joy', liked, newest)).toEqual({
    feeling: 'remove',
    parent_uuid: 'a',
    feeling_onlast: false,
    back_options: { uuid: 'b', subject: 'Later' },
  });
});

test.each([
  ['You IDIOT', true],
  ['idiot\nreally', true],
  ['idiot!', false],
  ['oh shut \n  upstairs', true],
  ['constructor', false],
])('%j holds an insult: %s', (text, expected) => {
  const list = { oneWordObject: { idiot: true as const }, phraseWordArray: ['shut up'] };
  expect(hasInsult(text, list)).toBe(expected);
});

describe('the wait after a missed call', () => {
  const missed = (from: number) => message({ call_status: 'missed', call_end_at: 1000 }, { from });
  const ended = message({ call_status: 'ended' });

  test.each<[string, MessageDetail[], number, string, number]>([
    ['runs by the clock of the server', [message({}), missed(ME)], 1299, 'accepted', 1],
    ['ends after five minutes', [missed(ME)], 1300, 'accepted', 0],
    ['ends with a call that was answered', [ended, missed(ME)], 1001, 'accepted', 0],
    ['is none of the one who was called', [missed(HER), missed(ME)], 1001, 'accepted', 0],
    ['needs calls to be agreed', [missed(ME)], 1001, 'pending', 0],
  ])('%s', (_, messages, utcNow, status, seconds) => {
    expect(getCallWait(messages, { utcNow, audioCall: { status } }, ME)).toBe(seconds);
  });
});

test('the six days before today are named, older ones dated', () => {
  const header = (days: number) =>
    getDateHeader(
      'date',
      dayjs().subtract(days, 'day').format('YYYY-MM-DD 09:05:00'),
      String,
      Date.now(),
    );
  expect([header(1), header(6)].join()).not.toMatch(/\d/);
  expect(header(7)).toMatch(/^09:05 - \d\d\/\d\d\/\d{4}$/);
});

test.each([
  [[], []],
  [
    [-40, -3],
    [12, 12],
  ],
  [
    [20, 60, 250],
    [6, 15, 24],
  ],
  [
    [...Array(30).fill(0), ...Array(30).fill(100)],
    [...Array(15).fill(6), ...Array(15).fill(24)],
  ],
])('levels %j are drawn as %j', (levels, heights) => {
  expect(getBarHeights(levels)).toEqual(heights);
});

test('a voice with more levels than a call takes arguments is drawn all the same', () => {
  expect(getBarHeights(Array(500_000).fill(1))).toEqual(Array(30).fill(12));
});
