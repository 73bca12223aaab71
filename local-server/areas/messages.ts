/*
 * Serves conversations: listing threads, opening one, hiding them, sending messages and showing or
 * hiding private photos. A sent message passes through `readSent`, which shapes the form body,
 * then `keepMessage`, which stores it and gives back its thread, and finally `deliver`, which
 * needs both. Storing and delivering are separate steps so that a message can be kept without
 * going out to the partner.
 */
import { isUpload, type UploadedFile } from '../http/form';
import type { SentReply, ThreadReply, ThreadsReply } from '../types';
import { isPremium } from '../world/member';
import {
  deliver,
  holdBack,
  isShownTo,
  keepMessage,
  markRead,
  messageReply,
  quoted,
  threadsOf,
  threadSummary,
  unreadCount,
  type Outgoing,
} from '../world/messaging';
import type { ChatMessage } from '../world/records';
import { say } from '../world/texts';
import { utc } from '../world/time';
import { memberReply } from '../world/views';
import type { World } from '../world/world';
import { done, namedMember, page, type Area } from './area';

interface Sent {
  body?: string;
  options?: string;
  picture?: UploadedFile;
  delay?: string;
  parent_uuid?: string;
  feeling?: string;
  feeling_onlast?: string;
  uuid?: string;
}

export const messageArea: Area = (app, world) => {
  type ListQuery = { Querystring: { start?: string; size?: string; filter?: string } };
  app.get<ListQuery>('/v4/thread/list', ({ member, query }): ThreadsReply => {
    // The filter comes before paging, so a page of unread threads is filled from unread ones only.
    const threads = threadsOf(world, member).filter(
      (thread) => query.filter !== 'unread' || unreadCount(thread, member.uuid) > 0,
    );
    return {
      CONTENT: {
        linkable: isPremium(member),
        threads: page(threads, query).map((thread) => threadSummary(world, thread, member)),
      },
    };
  });

  type OneThread = {
    Params: { id: string; uuid: string };
    Querystring: { start?: string; size?: string };
  };
  app.get<OneThread>('/v4/thread/:id/:uuid', ({ member, params, query }): ThreadReply => {
    const partner = namedMember(world, params.uuid);
    // The thread is found by its two members; the id in the path is not used. Two members who have
    // not written yet get thread id 0 and no messages.
    const thread = world.threadBetween(member.uuid, partner.uuid);
    // Only the first page marks the thread as read: a `start` that is absent or 0 does, while 20
    // means paging back through older messages.
    if (thread && !Number(query.start)) markRead(thread, member.uuid);
    // `filter` makes a new array, so `reverse` does not disturb the stored order, oldest first.
    const newestFirst = (thread?.messages ?? []).filter(isShownTo(member.uuid)).reverse();
    return {
      CONTENT: {
        thread: {
          id: thread?.id ?? 0,
          ME: memberReply(world, member, partner),
          YOU: memberReply(world, partner, member),
        },
        message: page(newestFirst, query).map(messageReply),
      },
    };
  });

  app.delete<{ Querystring: { threads?: string[] | string } }>(
    '/v4/thread',
    ({ member, query }) => {
      // A single `threads` value arrives as a string and repeated ones as an array; flattening
      // treats both alike, and none at all gives an empty loop.
      for (const id of [query.threads ?? []].flat()) {
        const thread = world.threads.get(Number(id));
        // Hides the thread for this member alone. Ids of threads the member does not belong to are
        // passed over silently.
        if (thread?.members.includes(member.uuid)) thread.hiddenFor.add(member.uuid);
      }
      return done('');
    },
  );

  app.post<{ Params: { id: string; uuid: string }; Body: Sent }>(
    '/v4/message/:id/:uuid',
    ({ member, params, body }): SentReply => {
      const partner = namedMember(world, params.uuid);
      // The existing thread is handed over so that a quoted message can be looked up in it; for a
      // first message there is none.
      const outgoing = readSent(world, body, world.threadBetween(member.uuid, partner.uuid));
      const { thread, message } = keepMessage(world, member, partner, outgoing);
      // With the switch on, a photo message is stored and held back instead of delivered. The
      // sender's reply has the same form either way.
      if (message.options.ephemeral && world.isOn(member, 'flaggedPhotos')) holdBack(message);
      else deliver(world, member, partner, thread, message);
      return { CONTENT: { thread: { id: thread.id }, message: [messageReply(message)] } };
    },
  );

  app.get('/v3/chatInspiration', () => ({ data: [] }));

  app.post<{ Params: { uuid: string }; Body: { state?: string } }>(
    '/v4/reveal-photo/:uuid',
    ({ member, params, body }) => {
      const partner = namedMember(world, params.uuid);
      // Anything other than `on` counts as hiding.
      const isOn = body.state === 'on';
      // The change is also kept as a message in the conversation, worded in the partner's language
      // because the partner is the one told about it.
      const { thread, message } = keepMessage(world, member, partner, {
        body: say(partner.language, isOn ? 'photoShown' : 'photoHidden', member.name),
        options: { reveal_photo: isOn ? 'on' : 'off' },
        type: 0,
      });
      // The set is changed before the partner is told and the thread refreshed, so whatever reads
      // it from then on finds the new state.
      if (isOn) thread.revealedBy.add(member.uuid);
      else thread.revealedBy.delete(member.uuid);
      deliver(world, member, partner, thread, message, 'reveal_photo');
      world.refreshThread(partner.uuid, member);
      const { id, from, to, type, options, sentAt } = message;
      const datetime = utc(sentAt);
      return {
        ...done(''),
        message: { id, threadId: thread.id, from, to, type, datetime, options },
      };
    },
  );
};

/**
 * Builds the message to keep from the form fields. Spreading a false or undefined value adds
 * nothing, so options appear only for what was really sent. With a feeling, `parent` stays
 * undefined even if `parent_uuid` is given, though the uuid itself still goes into the options.
 */
function readSent(world: World, sent: Sent, thread?: { messages: ChatMessage[] }): Outgoing {
  const { giphy } = readJson<{ giphy?: string }>(sent.options, {});
  const isPhoto = isUpload(sent.picture);
  return {
    body: sent.body ?? '',
    options: {
      uuid: sent.uuid,
      ...(giphy && { giphy }),
      ...(isPhoto && {
        ephemeral: world.keepFile(sent.picture as UploadedFile),
        ephemeral_delay: Number(sent.delay) || 0,
        read: '0',
      }),
      ...(sent.feeling && { feeling: sent.feeling, feeling_onlast: sent.feeling_onlast }),
      ...(sent.parent_uuid && { parent_uuid: sent.parent_uuid }),
    },
    parent: sent.feeling ? undefined : quoted(thread?.messages, sent.parent_uuid),
  };
}

/**
 * Missing, empty and malformed text all give the fallback instead of an error, so a bad `options`
 * field does not stop a message from being sent.
 */
export function readJson<T>(text: string | undefined, otherwise: T): T {
  try {
    return text ? (JSON.parse(text) as T) : otherwise;
  } catch {
    return otherwise;
  }
}
