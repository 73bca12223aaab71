import { getNextStart } from './paging';

const PAGE = 20;
const count = (from: number, length: number) => Array.from({ length }, (_, i) => from + i);

test.each([
  ['nothing has changed', count(0, PAGE), count(0, 110)],
  ['two were answered', count(2, PAGE - 2), count(2, 108)],
  ['three were answered elsewhere', count(0, PAGE), count(3, 107)],
  ['one has come unannounced', count(0, PAGE), count(-1, 111)],
  ['one has come that the filter leaves out', count(-1, PAGE + 1), count(0, 110)],
])('paging reaches every older entry when %s', (_, first, server) => {
  const held = new Set(first);
  for (let before = 0; held.size > before;) {
    before = held.size;
    const start = getNextStart(held.size);
    for (const entry of server.slice(start, start + PAGE)) held.add(entry);
  }
  expect([...held].filter((entry) => entry >= PAGE)).toEqual(count(PAGE, 90));
});
