import { keepSession } from '@/app/testing/kept-session';
import { openNavigators, settle } from '../testing/empty-screens';

import type { Action } from 'redux';

import {
  connectToRealTime,
  disconnectToRealTime,
  receivedResults,
  renewInvitations,
  renewThreads,
  seeInvitations,
  updateThreadList,
} from '@dmrdev/valtry';
import { ContactRequest } from '@dmrdev/valtry/invitations/contact-request';
import { withDevice } from '@dmrdev/valtry/testing/run-hook';

import { NavigationService } from '@/app/navigation/navigation-service';

withDevice();

async function open() {
  await keepSession({ entity: '2' });
  const { store, sent } = await openNavigators(connectToRealTime());
  return {
    sent,
    getState: store.getState,
    dispatch: (action: object) => settle(() => store.dispatch(action as Action)),
    async loseLine() {
      await settle(() => store.dispatch(disconnectToRealTime()));
      await settle(() => store.dispatch(connectToRealTime()));
    },
  };
}

const goTo = (...target: Parameters<typeof NavigationService.navigate>) =>
  settle(() => NavigationService.navigate(...target));

test.each([
  ['distance', true],
  ['', false],
])(
  'in the order "%s" a newcomer keeps the list as it is for one turn: %s',
  async (sort, isKept) => {
    const { dispatch, sent, loseLine } = await open();
    const come = (id: number, newfeed = true) =>
      dispatch(receivedResults.success({ data: [new ContactRequest({ id })], sort, newfeed }));
    async function turn({ after = 6, meets = 0, isSeen = true }) {
      await goTo('Discovery');
      await settle(() => jest.advanceTimersByTime(after * 1000));
      if (meets) await come(meets);
      // The screen has seen them by the time that the turn is noticed.
      if (isSeen) await dispatch(seeInvitations());
      await goTo('Demandes');
    }

    await come(1, false);
    await turn({});
    await turn({ meets: 2 });
    await loseLine();
    await turn({});
    // Too early for a look, this turn shows him all the same.
    await turn({ after: 1, meets: 3 });
    await turn({});
    // Those whom she has invited are in sight.
    await turn({ meets: 4, isSeen: false });
    await turn({ isSeen: false });
    const looks = [false, isKept, isKept, false, false, isKept, isKept];
    expect(sent(renewInvitations.type)).toEqual(looks.map((keeps) => renewInvitations(keeps)));
  },
);

test('each turn to Messages puts them in order, the way back from a chat does not', async () => {
  const { getState, dispatch, sent, loseLine } = await open();
  const readOrder = () => getState().threadOrder.count;
  await dispatch(updateThreadList([]));
  await goTo('Messages');
  const first = readOrder();
  await goTo('Chat', { uuid: 2 });
  await settle(() => NavigationService.goBack());
  expect(readOrder()).toBe(first);

  await goTo('Discovery');
  await loseLine();
  const looks = sent(renewThreads.type).length;
  await goTo('Messages');
  expect(readOrder()).toBe(first + 1);
  // The look that came with the line is still on its way.
  expect(sent(renewThreads.type)).toHaveLength(looks);
  await dispatch(updateThreadList([]));
  await dispatch(updateThreadList([]));
  expect(readOrder()).toBe(first + 2);
});
