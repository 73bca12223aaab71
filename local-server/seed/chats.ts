import type { Member } from '../world/member';
import { quoted } from '../world/messaging';
import { InvitationStatus, type ChatMessage } from '../world/records';
import { inLanguage } from '../world/texts';
import { HOUR, MINUTE } from '../world/time';
import type { World } from '../world/world';
import type { Dice } from './random';
import { letter, smallTalk } from './small-talk';
import { recordVoice } from './voice';
import { chats } from './words';

/** Only in chats longer than a page of the app there is more than words. */
const PAGE = 20;
const GIFS = ['laugh', 'tea', 'flower', 'hello', 'star'];

/** A talk that ended some time ago; the last words may still be unread. */
export function converse(
  world: World,
  dice: Dice,
  one: Member,
  other: Member,
  count: number,
  ago: number,
) {
  const writtenAt = (place: number) => new Date(Date.now() - ago - timeAfter(place));
  const invitation = world.addInvitation(one, other, { createdAt: writtenAt(count) });
  const thread = world.openThread(one.uuid, other.uuid);
  Object.assign(invitation, { status: InvitationStatus.accepted, threadId: thread.id });
  const unread = dice.chance(0.35) ? dice.between(1, 2) : 0;
  for (let index = 0; index < count; index++) {
    const [from, to] = index % 2 === 0 ? [one, other] : [other, one];
    const place = count - 1 - index;
    world.store(thread, {
      from: from.uuid,
      to: to.uuid,
      body: lineOf(other.language, index),
      ...(count > PAGE && somethingElse(world, thread.messages, other.language, place)),
      sentAt: writtenAt(place),
      isRead: place >= unread,
    });
  }
  return thread;
}

/** The two write every seven minutes, and twelve times a day. */
const timeAfter = (place: number) => place * 7 * MINUTE + Math.floor(place / 12) * 22 * HOUR;

function lineOf(language: string, index: number): string {
  const [first, later] = [chats, smallTalk].map((lines) => inLanguage(lines, language));
  return first[index] ?? later[(index - first.length) % later.length];
}

/** What stands now and then where plain words would, told by its place from the end. */
function somethingElse(
  world: World,
  before: ChatMessage[],
  language: string,
  place: number,
): Partial<ChatMessage> | undefined {
  const paragraphs = inLanguage(letter, language);
  switch (place % 16) {
    case 2:
      return { parent: quoted(before, before.at(-3)?.options.uuid as string) };
    case 4:
      return { body: paragraphs.slice(0, 3).join('\n\n') };
    case 6:
      return { options: { feeling: 'joy' } };
    case 7:
      return { body: '', options: { giphy: GIFS[place % GIFS.length] } };
    case 10:
      return { body: '', options: recordVoice(world, 4 + (place % 9)) };
    case 13:
      return { body: paragraphs.join('\n\n') };
    default:
      return undefined;
  }
}
