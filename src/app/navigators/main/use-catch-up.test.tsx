import { keepSession } from '@/app/testing/kept-session';
import { openNavigators, settle } from '../testing/empty-screens';

import type { Action } from 'redux';

import {
  connectToRealTime,
  disconnectToRealTime,
  renewThreads,
  updateThreadList,
} from '@dmrdev/valtry';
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
