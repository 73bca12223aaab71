import { mergePage } from './merge-page';
import { MessageDetail } from './records';

/** "5" is message 5 at second 5 as the server has it; "5'" the same as it came in real time. */
const read = (texts: string) =>
  texts
    .split(' ')
    .filter(Boolean)
    .map((text) => {
      const [digits, mark] = [text.replace(/\D/g, ''), text.replace(/\d/g, '')];
      return new MessageDetail({
        id: Number(digits) + (mark ? 1_000 : 0),
        datetime: `2026-01-01 00:00:${digits.padStart(2, '0')}`,
        options: { uuid: digits, ...(mark === '…' && { sending: true }) },
      });
    });
const write = (messages: MessageDetail[]) =>
  messages.map(({ options }) => `${options?.uuid}${options?.sending ? '…' : ''}`).join(' ');

test.each([
  ['an older page', '5 4 3', '2 1', '5 4 3 2 1'],
  ['a page that overlaps', "5' 4 3", '4 3 2 1', '5 4 3 2 1'],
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
