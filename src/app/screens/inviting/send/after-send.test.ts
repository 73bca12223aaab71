/*
 * Checks that the notice about free invitations follows a first invitation only for a member
 * without a pass.
 */
import type { Store } from 'redux';

import type { ApplicationState } from '@dmrdev/valtry';

import type { SendInvitationParams } from '../params';
import { afterSend } from './after-send';

test.each([
  [true, 0],
  [false, 1],
])('free invitations are explained after the first: with a pass %s', async (premium, times) => {
  // Installed before afterSend runs, which sets the timers.
  jest.useFakeTimers();
  const state = { modal: { active: '', queue: [] }, monprofil: { monprofil: { premium } } };
  const store = { dispatch: jest.fn(), getState: () => state };
  const showFirstInvitation = jest.fn();
  const params = { profile: { name: 'Adam' }, showFirstInvitation };
  await afterSend(
    store as unknown as Store<ApplicationState>,
    params as unknown as SendInvitationParams,
    { isSuper: false, isFirst: true },
  );
  // The notice waits 1500 ms, so the timers are run out before calls are counted.
  jest.runAllTimers();
  expect(showFirstInvitation).toHaveBeenCalledTimes(times);
});
