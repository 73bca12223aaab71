/*
 * Ties the session's actions to the workers that carry them out. Sign-ins and the clearing of a
 * member's data go through one listener with a common key, since both change whose session the
 * device holds. Start-up, renewal, device registration and e-mail confirmation have listeners of
 * their own. The last two are built here from a request and the actions that report its course.
 */
import type { SagaIterator } from 'redux-saga';

import { ClientConfiguration } from '../core/config';
import { latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
import { readStored } from '../core/stored-session';
import { updateNotifier } from '../notifications/requests';
import * as actions from './actions';
import { deliverFarewells } from './farewells';
import { forgetMember } from './logout';
import { renewSession } from './renewal-worker';
import { updateEmailConfirm } from './requests';
import { SIGN_IN_TYPES, signInMember } from './sign-in-worker';
import { startUp } from './start-up-worker';

const registerDevice = serverWorker('updateNotifier', {
  event: 'notifier',
  attempt: actions.updateNotifierAttempt,
  async ask({ params }: ReturnType<typeof actions.updateNotifier>) {
    // The end of an earlier session may end this device's push messages.
    await deliverFarewells();
    // Stays undefined when updateNotifier throws, so the finally block treats a throw like a reply
    // with errors. The return waits for the removal.
    let reply;
    try {
      return (reply = await updateNotifier(params));
    } finally {
      // A token that the server didn't get is sent again at the next check.
      if (!reply || reply.errors)
        await ClientConfiguration.getInstance().getStorage().removeItem('fcmToken');
    }
  },
  success: actions.updateNotifierSuccess,
  failure: actions.updateNotifierError,
  trouble: 'error_try_again',
});

const confirmEmail = serverWorker('updateEmailConfirm', {
  event: 'updatedEmailConfirm',
  attempt: actions.updateEmailConfirmAttempt,
  async ask({ email }: ReturnType<typeof actions.updateEmailConfirm>) {
    // The request carries the member's uuid and puk in its path, since it is sent without a token.
    // A key that isn't stored goes as an empty string.
    const [uuid, puk] = await Promise.all([readStored('uuid'), readStored('puk')]);
    return updateEmailConfirm(uuid ?? '', puk ?? '', email);
  },
  success: actions.updateEmailConfirmSuccess,
  failure: actions.updateEmailConfirmError,
  trouble: 'Have error while updating email confirm',
  toasts: 'errors',
});

type SessionChange = Parameters<typeof signInMember>[0] | ReturnType<typeof actions.clearUserData>;

/**
 * With yield* the chosen worker runs as part of this one, so its steps stay under the same
 * listener.
 */
function* changeSession(action: SessionChange): SagaIterator {
  if (action.type === actions.clearUserData.type) yield* forgetMember();
  else yield* signInMember(action as Parameters<typeof signInMember>[0]);
}

export function* sessionSaga(): SagaIterator {
  // One at a time: a sign-in and a logout that overlap would each undo half of the other.
  yield latestAction(
    [...SIGN_IN_TYPES, actions.clearUserData.type],
    changeSession,
    () => 'signOut',
  );
  yield latestAction('START_UP_RN', startUp);
  yield latestAction(actions.renewToken.type, renewSession);
  yield latestAction(actions.updateNotifier.type, registerDevice);
  yield latestAction(actions.updateEmailConfirm.type, confirmEmail);
}
