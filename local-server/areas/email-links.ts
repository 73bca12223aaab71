import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { say } from '../world/texts';
import { done, linkedMember, type Area } from './area';

type Link<More = object> = { Params: { uuid: string; puk: string } & More };

/** Links in e-mails: the member's number and key say who follows them. */
export const emailLinkArea: Area = (app, world) => {
  app.get<Link<{ email: string }>>('/v4/deeplink/:uuid/:puk/email/:email', open, ({ params }) => {
    const member = linkedMember(world, params);
    Object.assign(member, { email: params.email, emailConfirmed: true });
    return done(say(member.language, 'saved'));
  });

  app.get<Link>('/v4/deeplink/:uuid/:puk/unsubscribe/:plan/:check', open, ({ params }) => {
    const member = linkedMember(world, params);
    world.books.cancelPass(member);
    return done(say(member.language, 'saved'));
  });

  /** No more e-mails. The app knows a second visit by these words. */
  app.get<Link>('/v2/email/unregister/:uuid/:puk', open, ({ params }) => {
    const member = linkedMember(world, params);
    if (member.preferences.email_profiles === false) throw new Refusal(400, 'already unsubscribe');
    for (const name of ['email_profiles', 'email_message', 'email_visit', 'email_smile']) {
      member.preferences[name] = false;
    }
    return done(say(member.language, 'saved'));
  });
};
