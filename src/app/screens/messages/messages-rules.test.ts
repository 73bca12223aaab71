/*
 * Pins down the rules behind the messages tab without rendering anything: how conversations are
 * grouped, what a row previews and counts, when a row tells nothing new, how names are cut and
 * where links lead. Most cases are tables of a few changed fields and the expected result. The
 * thread helper fills in the rest of each conversation.
 */
import dayjs from 'dayjs';

import { buildMessageFromJson, type Message } from '@dmrdev/valtry';

import { readLink } from './service/links';
import { buildThreadSections, isLabel } from './threads/sections';
import { getPreview, getShownName, hasCounter, tellsOnly } from './threads/thread-rules';

/**
 * The fields are laid over the built message, so they reach the rules as written, without passing
 * through buildMessageFromJson.
 */
const thread = (fields: object, id = 1): Message => ({
  ...buildMessageFromJson({ id, subject: 'Salam', WITH: { uuid: id } }),
  ...fields,
});

test('conversations stand under periods of 24 hours, unanswered super invitations first', () => {
  const waiting = { isSuper: true, isNotInteract: true, isRead: false };
  // Each number is both the age in hours and the id, so the expected list below can be read as
  // ages.
  const threads = [
    [1],
    [5, waiting],
    [23],
    [25],
    [50, waiting],
    [170],
    [200],
    [300, { update: '' }],
  ];
  // String stands in for the translation and gives the keys back, so labels can be compared as
  // keys.
  const entries = buildThreadSections(
    (threads as [number, object?][]).map(([hours, more]) =>
      thread(
        { update: dayjs().subtract(hours, 'hour').format('YYYY-MM-DD HH:mm:ss'), ...more },
        hours,
      ),
    ),
    String,
    Date.now(),
  );
  // Ages 5 and 50 leave their periods for the top group. Of the others, 23 falls within the first
  // 24 hours, 25 within the second, 170 is a little over 7 days and 200 over 8. The one with an
  // empty update doesn't appear at all.
  expect(entries.map((entry) => (isLabel(entry) ? entry.label : entry.id))).toEqual([
    ...['super_invitation_request_title_on_chat_tab', 5, 50],
    ...['today', 1, 23, 'yesterday', 25, 'last_connection_+7_day_ago', 170],
    ...['ago last_connection_more_than_week_ago', 200],
  ]);
});

// The order of the rules shows in the pairs: a new conversation or a call request wins over
// typing, typing wins over a GIF, and a feeling wins over the GIF it answers. A removed feeling
// brings back what back_options holds. A line break becomes one space, also when written as two
// characters.
test.each<[object, boolean, object]>([
  [{ subject: '' }, true, { kind: 'new' }],
  [{ callState: { status: 'pending' } }, true, { text: 'call_request' }],
  [{ callState: { status: 'receive' } }, true, { text: 'accepted_request' }],
  [{ options: { giphy: 'g' } }, true, { kind: 'typing' }],
  [{ options: { giphy: 'g', feeling: 'joy' } }, false, { text: 'pseudo_react_your_message' }],
  [{ options: { feeling: 'remove', back_options: { giphy: 'g' } } }, false, { kind: 'gif' }],
  [{ options: { voice_length: '00:07' } }, false, { kind: 'voice', text: '00:07' }],
  [{ options: { call_status: 'missed' } }, false, { text: 'call_missed' }],
  [{ subject: 'a\r\nb\nc' }, false, { text: 'a b c' }],
])('the preview of %j, typing %s, is %j', (fields, isTyping, preview) => {
  expect(getPreview(thread(fields), isTyping)).toMatchObject(preview);
});

// Starts from one unread message with a subject. Being read takes the counter away, except after a
// cancelled call, which is counted even then.
test.each<[object, boolean]>([
  [{}, true],
  [{ isRead: true }, false],
  [{ subject: '' }, false],
  [{ callState: { status: 'pending' } }, false],
  [{ callState: { status: 'cancelled' }, isRead: true }, true],
])('an unread message is counted with %j: %s', (fields, isCounted) => {
  expect(hasCounter(thread({ unreadMessage: 1, ...fields }))).toBe(isCounted);
});

// The second value is the text already known. A subject cut with dots adds nothing if that text
// begins with the part before them, while a feeling or a GIF does tell something more.
test.each<[object, string | undefined, boolean]>([
  [{ subject: '' }, undefined, true],
  [{}, 'Salam', true],
  [{}, 'Salam, shall we talk?', false],
  [{ subject: 'Salam, sh...' }, 'Salam, shall we talk?', true],
  [{ options: { feeling: 'joy' } }, 'Salam', false],
  [{ subject: '', options: { giphy: 'g' } }, undefined, false],
])('a row with %j tells no more than %j: %s', (fields, words, isKnown) => {
  expect(tellsOnly(thread(fields), words)).toBe(isKnown);
});

test('only a name that the server has cut is cut further', () => {
  expect(['Khadij...', 'Khadija'].map((name) => getShownName(name, false))).toEqual([
    'Kh...',
    'Khadija',
  ]);
});

/**
 * Left open at the end, so that each case can add the brand the offer is for.
 */
const OFFER = 'https://example.com/o?offerid=EID&utm_medium=message&utm_source=';

// An offer counts only for the brand given to readLink, so the one for vindara leads outside. The
// last link holds tab and screen merely inside longer words, which must not make it a route of the
// app.
test.each<[string, object]>([
  [`${OFFER}selvane`, { kind: 'offer', code: 'EID' }],
  [`${OFFER}vindara`, { kind: 'outside' }],
  ['https://example.com/screen/EnterCode/EID', { screen: 'EnterCode', param: 'EID' }],
  ['tab/Discovery/Profile/42', { tab: 'Discovery', screen: 'Profile', paramOnTab: '42' }],
  ['https://example.com/deeplink/1/2/phone', { kind: 'phone' }],
  ['https://example.com/timetable/screenshots', { kind: 'outside' }],
])('the link %s leads to %j', (link, destination) => {
  expect(readLink(link, 'info', 'selvane')).toMatchObject(destination);
});
