/*
 * One run of 800 messages and 10 faults from seed 1; the server's expectation names no `doubled`,
 * so repeats there don't fail it.
 */
import { startApp } from '../testing/member-app';
import { runStorm } from '../testing/storm';

const none = { lost: 0, doubled: 0, outOfOrder: 0 };

test('over lines that cut, stall and delay every message shows once and in its order', async () => {
  const storm = { seed: 1, messages: 800, faults: 10, keepsRepeats: true, startApp };
  expect(await runStorm(storm)).toMatchObject({
    receivers: none,
    senders: none,
    server: { lost: 0, outOfOrder: 0 },
    stuck: 0,
  });
});
