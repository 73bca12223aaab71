/*
 * Lets a member set a new password in three steps: request a code, check it, send the new password
 * with the token that the check gave. `sendCode` and `checkCode` are shared with registration, and
 * `resets` links the last two steps. That map lives in memory, so a restart forgets the open
 * tokens.
 */
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { newPuk } from '../world/sessions';
import { say } from '../world/texts';
import { done, languageOf, type Area } from './area';
import { checkCode, sendCode } from './registration';

interface Step {
  Body: { email?: string; phone?: string; code?: string; request_id?: string };
}

/** A forgotten password: a code to the member's address, then a new password. */
export const recoveryArea: Area = (app, world) => {
  /** What a right code allows: the member whose password may be set. */
  const resets = new Map<string, number>();

  // The e-mail and phone routes differ in the field they read and in the error for an unknown
  // address. Both fill the same `resets`, so one reset route serves both.
  for (const way of ['email', 'phone'] as const) {
    app.post<Step>(`/v4/verify/${way}/request`, open, ({ body }) => {
      const address = body[way]?.trim() ?? '';
      if (!world.memberByLogin(address)) {
        throw new Refusal(400, way === 'email' ? 'error_email_invalid' : 'phone_number_invalid');
      }
      return sendCode(world, address);
    });
    app.post<Step>(`/v4/verify/${way}/next`, open, ({ headers }) =>
      done(say(languageOf(headers), 'codeSent')),
    );
    app.post<Step>(`/v4/verify/${way}/check`, open, ({ body }) => {
      // `checkCode` throws on a wrong code, so no token is made then. If the address no longer
      // belongs to a member, the token is returned but not stored, and the reset answers
      // 'invalid_token'.
      const member = world.memberByLogin(checkCode(world, body));
      const resetToken = newPuk();
      if (member) resets.set(resetToken, member.uuid);
      return { resetToken };
    });
  }

  type Reset = { Body: { token?: string; password?: string; confirm_password?: string } };
  app.post<Reset>('/v4/reset-password', open, ({ body }) => {
    const { token = '', password = '', confirm_password } = body;
    const member = world.member(resets.get(token));
    if (!member) throw new Refusal(400, 'invalid_token');
    if (password !== confirm_password) throw new Refusal(400, 'error_password_not_the_same');
    if (password.length < 8) throw new Refusal(400, 'error_newpassword_too_short');
    // The token is used up after all checks have passed: whoever mistypes the confirmation or
    // sends seven characters can try again with the same one.
    resets.delete(token);
    // A new `puk` and the closing of all sessions go with the new password, so devices signed in
    // before must sign in again.
    Object.assign(member, { password, puk: newPuk() });
    world.sessions.closeAll(member.uuid);
    return { SUCCESS: { uuid: member.uuid } };
  });

  app.post('/v2/password/.json', open, ({ headers }) => done(say(languageOf(headers), 'codeSent')));
};
