/*
 * Lets the receiver of a picture open it one time, and tells the sender when it was captured. A
 * picture is found by its id among the messages of all threads, and what happened to it is written
 * into that message's options, which the next request reads again. A picture that is held back
 * waits until its sender confirms or cancels it.
 */
import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import { deliver } from '../world/messaging';
import { ReceiverState, type ChatMessage } from '../world/records';
import { say } from '../world/texts';
import type { World } from '../world/world';
import { done, type Area } from './area';

type OneMessage = { Params: { partner: string; uuid: string } };

/** Pictures that a member may look at once. */
export const viewOnceArea: Area = (app, world) => {
  app.get<{ Params: { id: string } }>('/v4/ephemeral/:id', ({ member, params }, reply) => {
    const found = findPicture(world, params.id);
    const file = world.files.get(params.id);
    if (!found || !file || !isParty(found, member)) throw new Refusal(404, 'error_try_again');
    // Only the receiver uses the picture up; the sender can open it again and again. A `read` that
    // is missing counts as seen, since it must be exactly '0'.
    if (found.to === member.uuid) {
      if (found.options.read !== '0') throw new Refusal(410, 'error_try_again');
      // Whether it arrives or not.
      markSeen(found);
    }
    return reply.type(file.mimeType).send(file.data);
  });

  app.get('/v3/ephemeralCanSend', () => ({ data: { can_send: true } }));

  app.post<{ Body: { uuid?: string } }>('/v4/ephemeral/screenshot', ({ member, body }) => {
    // This uuid is the picture's id, matched with `options.ephemeral`, and not the message's own
    // `options.uuid`.
    const found = findPicture(world, body.uuid ?? '');
    if (!found || found.to !== member.uuid) throw new Refusal(404, 'error_try_again');
    found.options.ephemeral_captured = 1;
    const sender = world.members.get(found.from) as Member;
    world.deliverChat({
      from: member.uuid,
      to: sender.uuid,
      threadId: world.threadBetween(member.uuid, sender.uuid)?.id ?? 0,
      json: {
        type: 'ephemeral_capture',
        body: say(sender.language, 'photoCaptured', member.name),
        options: {
          ephemeral_uuid: body.uuid,
          ephemeral_captured: 1,
          read: 1,
          read_at: found.options.read_at,
        },
      },
    });
    return done('');
  });

  // `as` tells which side of the message the member must be on: 'from' for its sender, 'to' for
  // its receiver. A missing message fails the same comparison, so both cases end in the same 404.
  function findMessage(member: Member, { partner, uuid }: OneMessage['Params'], as: 'from' | 'to') {
    const thread = world.threadBetween(member.uuid, Number(partner));
    const message = thread?.messages.find(({ options }) => options.uuid === uuid);
    if (!thread || message?.[as] !== member.uuid) throw new Refusal(404, 'error_try_again');
    return { thread, message };
  }

  app.put<OneMessage & { Body?: { cancel?: string } }>(
    '/v4/message/confirm-photo/:partner/:uuid',
    ({ member, params, body }) => {
      const { thread, message } = findMessage(member, params, 'from');
      // A picture is decided on once: after the first confirmation or cancellation its state is no
      // longer `heldBack`, so a repeated request gets 409 and delivers nothing.
      if (message.receiverState !== ReceiverState.heldBack)
        throw new Refusal(409, 'error_try_again');
      // The state is set first, so that `deliver` is handed a message that already counts as
      // delivered.
      message.receiverState = body?.cancel ? ReceiverState.cancelled : ReceiverState.delivered;
      if (!body?.cancel) deliver(world, member, world.partner(thread, member), thread, message);
      return { success: true };
    },
  );

  app.put<OneMessage>('/v4/message/ignore-photo/:partner/:uuid', ({ member, params }) => {
    findMessage(member, params, 'to').message.options.ephemeral_ignored = true;
    return { success: true };
  });
};

const isParty = ({ from, to }: ChatMessage, member: Member) =>
  from === member.uuid || to === member.uuid;

/**
 * Changes the options in place, so the stored message itself becomes read. `read_at` is in whole
 * seconds, not milliseconds.
 */
export const markSeen = ({ options }: ChatMessage) =>
  Object.assign(options, { read: '1', read_at: Math.floor(Date.now() / 1000) });

export function findPicture(world: World, id: string): ChatMessage | undefined {
  for (const { messages } of world.threads.values()) {
    const message = messages.find(({ options }) => options.ephemeral === id);
    if (message) return message;
  }
  return undefined;
}
