/*
 * Lists, marks as read and deletes the messages that the service wrote to a member. The handlers
 * work on the one array `world.serviceMessages`, which holds the messages of all members, so each
 * compares `to` with the member before it shows or changes anything. The `:type` in the paths is
 * not used for the choice.
 */
import type { ServiceMessage } from '../world/records';
import { utc } from '../world/time';
import type { Area } from './area';

type One = { Params: { id: string } };

/** What the service itself writes to a member. */
export const serviceMessageArea: Area = (app, world) => {
  app.get('/v4/service-messages/:type', ({ member }) => ({
    CONTENT: {
      messages: world.serviceMessages.filter(({ to }) => to === member.uuid).map(reply),
    },
  }));

  app.put<One>('/v4/service-messages/:type/:id', ({ member, params }) => {
    const message = world.serviceMessages.find(
      ({ id, to }) => id === Number(params.id) && to === member.uuid,
    );
    // The first reading counts: a later call leaves the time as it is and still reports success.
    if (message) message.readAt ??= new Date();
    return { CONTENT: { success: message !== undefined } };
  });

  app.delete<One>('/v4/service-messages/:type/:id', ({ member, params }) => {
    const index = world.serviceMessages.findIndex(
      ({ id, to }) => id === Number(params.id) && to === member.uuid,
    );
    // Without this check an index of -1 would make `splice` remove the last message of the array,
    // perhaps another member's.
    if (index >= 0) world.serviceMessages.splice(index, 1);
    return { CONTENT: { success: index >= 0 } };
  });
};

const reply = ({ id, title, type, createdAt, readAt, content }: ServiceMessage) => ({
  id,
  title,
  type,
  createdAt: utc(createdAt),
  readedAt: readAt ? utc(readAt) : null,
  content,
});
