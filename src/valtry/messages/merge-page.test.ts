/*
 * Checks how pages of the server merge with what the app holds, newest first. Short texts stand
 * for conversations: they are read into messages, merged, and written back for comparison. The
 * result shows order and sending state, but not whether a row came by page or in real time.
 */
import { mergePage } from './merge-page';
import { MessageDetail } from './records';

/** "5" is message 5 as a page brings it, "5'" as it came in real time, "5…" while it is sent. */
const read = (texts: string) =>
  texts
    .split(' ')
    .filter(Boolean)
    .map((text) => {
      // "5" gets id 5 and serverId 5; "5'" gets id 1005 and no serverId, so only the uuid "5"
      // links the two.
      const [digits, mark] = [text.replace(/\D/g, ''), text.replace(/\d/g, '')];
      return new MessageDetail({
        id: Number(digits) + (mark ? 1_000 : 0),
        serverId: mark ? undefined : Number(digits),
        // The device's clock is slow: no time may decide anything.
        datetime: mark ? '2026-01-01 11:58:00' : '2026-01-01 12:00:00',
        options: { uuid: digits, ...(mark === '…' && { sending: true }) },
      });
    });
const write = (messages: MessageDetail[]) =>
  messages.map(({ options }) => `${options?.uuid}${options?.sending ? '…' : ''}`).join(' ');

test.each([
  ['a page that overlaps', "5' 4 3", '4 3 2 1', '5 4 3 2 1'],
  ['a message missed between two that came', "6' 4' 3", '6 5 4 3', '6 5 4 3'],
  ['a message that the server holds twice', "5' 4' 3", "5' 4' 5 4 3", '5 4 3'],
  ['a page without what the server removed', '4 3 2 1', '4 2', '4 2 1'],
  ['messages that were missed', "5' 4", '8 7 6 5 4', '8 7 6 5 4'],
  ['one that came while the page was on its way', "9' 5 4", '8 7 6 5', '9 8 7 6 5 4'],
  ['one that is still being sent', '9… 5 4', '8 7 6 5', '9… 8 7 6 5 4'],
  ['one that arrived, though nobody said so', '6… 5', '6 5 4', '6 5 4'],
  ['a page that leaves a gap', '9… 3 2', '8 7 6', '9… 8 7 6'],
  ['nothing held', '', '2 1', '2 1'],
  ['nothing new', '2 1', '', '2 1'],
])('takes in %s', (_case, held, page, merged) => {
  expect(write(mergePage(read(held), read(page)))).toBe(merged);
});

// Nothing overlaps here. Without the flag the run 4 3 would be given up, leaving 6 5 2 1.
test('takes in an older page below all that is held', () => {
  expect(write(mergePage(read("6' 5' 4 3"), read('2 1'), true))).toBe('6 5 4 3 2 1');
});
