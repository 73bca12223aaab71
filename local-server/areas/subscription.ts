/*
 * Pauses, resumes and ends a subscription. A pause is the flag 'pausedSubscription' and leaves
 * `member.premium` alone. Ending goes through `world.books`, and taking that back removes
 * `unsubscribed` from the account.
 */
import { Refusal } from '../http/refusal';
import { say } from '../world/texts';
import { done, type Area } from './area';

interface Cancellation {
  Body: { passwd?: string; confirm?: string };
}

/**
 * Returned and not thrown, so the app gets it as an ordinary reply with `error` in the body,
 * unlike a `Refusal`.
 */
const REFUSED = { error: true, message: 'error_try_again' };

/** Pausing, resuming and ending a subscription. */
export const subscriptionArea: Area = (app, world) => {
  app.put('/v4/subscribe/pause', ({ member }) => {
    // Needs a subscription that is not yet paused; a second pause is refused, just as resuming is
    // without a pause.
    if (!member.premium || world.isOn(member, 'pausedSubscription')) return REFUSED;
    world.turn(member.uuid, 'pausedSubscription', true);
    return done(say(member.language, 'saved'));
  });
  app.put('/v4/subscribe/resume', ({ member }) => {
    if (!world.isOn(member, 'pausedSubscription')) return REFUSED;
    world.turn(member.uuid, 'pausedSubscription', false);
    return done(say(member.language, 'saved'));
  });

  app.post<Cancellation>('/v4/account/unsub', ({ member, body }) => {
    if (body.passwd && body.passwd !== member.password) {
      throw new Refusal(400, 'error_wrong_password_or_missing_password');
    }
    world.books.cancelPass(member);
    return { CONTENT: { success: true }, ...done(say(member.language, 'saved')) };
  });
  app.post<Cancellation>('/v4/account/cancel-unsub', ({ member }) => {
    delete member.account.unsubscribed;
    return { CONTENT: { success: true } };
  });

  // An id of '7' comes back as 7. A missing one, '0' or text that is no number gets a new id.
  app.post<{ Body: { feedback_id?: string } }>('/v4/unsubscribe/feedback', ({ body }) => ({
    feedback_id: Number(body.feedback_id) || world.nextId(),
  }));
  // Has the same effect on the account as `cancel-unsub`, but answers with a message for the
  // member.
  app.post('/v4/payment/unsub-promotion', ({ member }) => {
    delete member.account.unsubscribed;
    return done(say(member.language, 'saved'));
  });
};
