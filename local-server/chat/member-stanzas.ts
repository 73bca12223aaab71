import { createElement as xml, type Element } from 'ltx';

import { findPicture, markSeen } from '../areas/view-once';
import { isPremium, type Member } from '../world/member';
import { keepMessage, markRead } from '../world/messaging';
import type { Thread } from '../world/records';
import type { World } from '../world/world';
import { NS } from './namespaces';

/** What travels on to the other member; the server writes the addresses itself. */
export interface Forwarded {
  type?: 'chat' | 'headline';
  id?: string;
  /** A chat message; kept and copied to the sender's other devices. */
  json?: object;
  threadId: number;
  child?: Element;
}

/** What a member may say about a message. Everything else in `options` is the server's to say. */
const OPTIONS = [
  ...['online', 'isHijab', 'pseudo_to', 'thumbnail', 'uuid', 'temp_uuid', 'giphy', 'giphyImages'],
  ...['feeling', 'parent_uuid', 'feeling_onlast', 'back_options'],
];

/**
 * Reads what a member sent to another. Only a few kinds are accepted, and each is written anew, so
 * that nobody can send an order of the service or speak in another's name.
 */
export function readStanza(
  world: World,
  from: Member,
  to: Member,
  stanza: Element,
): Forwarded | undefined {
  const thread = world.threadBetween(from.uuid, to.uuid);
  if (stanza.attrs.type === 'chat') return readChat(world, from, to, stanza);
  if (!thread || world.areApart(from.uuid, to.uuid)) return undefined;
  return readTyping(thread, to, stanza) ?? readMarker(world, thread, from, stanza);
}

function readChat(world: World, from: Member, to: Member, stanza: Element) {
  const sent = readJson(stanza.getChildText('body'));
  if (!sent || (sent.type !== 'message' && sent.type !== 'feeling')) return undefined;
  const options = Object.fromEntries(
    Object.entries((sent.options ?? {}) as object).filter(([name]) => OPTIONS.includes(name)),
  );
  const parent = sent.parent_message as Record<string, unknown> | undefined;
  const body = String(sent.body ?? '');
  const { thread } = keepMessage(world, from, to, { body, options, parent });
  const json = {
    title: '',
    body,
    pseudo: from.name,
    pseudo_from: from.name,
    ip: 'unknown',
    type: sent.type,
    deeplink: 'Discussion',
    id_thread: thread.id,
    id_from: String(from.uuid),
    id_to: to.uuid,
    avatar: String(sent.avatar ?? ''),
    options,
    datetime: new Date().toISOString(),
    ...(parent && { parent_message: parent }),
  };
  return { type: 'chat' as const, json, threadId: thread.id };
}

function readTyping(thread: Thread, to: Member, stanza: Element): Forwarded | undefined {
  const typing = stanza.getChild('composing', NS.chatStates);
  const stopped = stanza.getChild('paused', NS.chatStates);
  // Seeing that the other one writes is part of the pass.
  if ((!typing && !stopped) || !isPremium(to)) return undefined;
  const isVoice = typing?.attrs.isVoice === 'true' ? 'true' : undefined;
  const child = xml(typing ? 'composing' : 'paused', { xmlns: NS.chatStates, isVoice });
  return { type: 'headline', threadId: thread.id, child };
}

function readMarker(
  world: World,
  thread: Thread,
  from: Member,
  stanza: Element,
): Forwarded | undefined {
  const read = stanza.getChild('received', NS.markers);
  const seen = stanza.getChild('displayed', NS.markers);
  const id = String(thread.id);
  if (read) {
    markRead(thread, from.uuid);
    const child = xml('received', { xmlns: NS.markers, id: String(Date.now() / 1000) });
    return { type: 'headline', id, threadId: thread.id, child };
  }
  const picture = findPicture(world, String(readJson(seen?.attrs.id)?.ephemeralId));
  if (picture?.to !== from.uuid) return undefined;
  if (picture.options.read === '0') markSeen(picture);
  const marked = JSON.stringify({ ephemeralId: picture.options.ephemeral });
  const child = xml('displayed', { xmlns: NS.markers, id: marked });
  return { id, threadId: thread.id, child };
}

/** What is nested deeper than any message could be kept, but never be written out again. */
const isFlat = (value: unknown, levels = 8): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((inner) => isFlat(inner, levels - 1)));

function readJson(text: string | null | undefined): Record<string, unknown> | undefined {
  try {
    const value = JSON.parse(text ?? '') as unknown;
    return typeof value === 'object' && value !== null && isFlat(value)
      ? (value as Record<string, unknown>)
      : undefined;
  } catch {
    return undefined;
  }
}
