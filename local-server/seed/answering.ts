/*
 * Makes the seeded members respond to the people who use the app. A timer goes through all pending
 * invitations and the last message of each thread, and `whoIsDue` decides whether a seeded member
 * owes a response by now. Nothing is remembered between rounds: accepting changes the invitation's
 * status and replying changes the last message, which is what prevents a second response.
 */
import { answer } from '../world/inviting';
import type { Member } from '../world/member';
import { deliver, keepMessage, markRead, mayWrite } from '../world/messaging';
import { InvitationStatus } from '../world/records';
import { inLanguage } from '../world/texts';
import type { World } from '../world/world';
import { isPlayed } from './accounts';

const REPLIES = {
  en: [
    'Salam {name}! I’m glad that you wrote. How has your week been?',
    'That’s nice to hear. What matters most to you in a marriage?',
    'I see it much the same way. Are you close to your family?',
    'Mine means a lot to me. What do you do on a free day?',
    'I enjoy talking with you, {name}. Tell me more!',
  ],
  fr: [
    'Salam {name} ! Votre message me fait plaisir. Comment s’est passée votre semaine ?',
    'Tant mieux. Qu’est-ce qui compte le plus pour vous dans un mariage ?',
    'Je vois les choses un peu comme vous. Êtes-vous proche de votre famille ?',
    'La mienne compte beaucoup pour moi. Que faites-vous de vos jours de repos ?',
    'J’aime bien discuter avec vous, {name}. Dites-m’en plus !',
  ],
};

/**
 * So that one person alone can try the app: the seeded members accept invitations and answer
 * messages after a moment. Test accounts and new members speak for themselves.
 */
export function answerByThemselves(world: World, waitMs = 4000): () => void {
  // Whatever was sent before this moment, such as seeded conversations, stays unanswered.
  const start = Date.now();

  /** The member whose turn it is by now, and the one who waits. */
  function whoIsDue({ from, to }: { from: number; to: number }, at: Date) {
    // With a wait of 4000 the timer runs each second, so a response comes about 4 to 5 seconds
    // after the message.
    const isDue = at.getTime() >= start && Date.now() - at.getTime() >= waitMs;
    const [answering, waiting] = [world.member(to), world.member(from)];
    if (!isDue || !answering?.active || !waiting?.active) return undefined;
    // Only a seeded member answers, and only somebody who is played. Two seeded members would
    // otherwise write to each other without end.
    if (isPlayed(answering) || !isPlayed(waiting) || world.areApart(from, to)) return undefined;
    // Reached only when a response is due, so members who keep still are not marked as seen.
    world.seen(answering);
    return { answering, waiting };
  }

  function takeTurns() {
    for (const invitation of world.invitations) {
      if (invitation.status !== InvitationStatus.pending) continue;
      const due = whoIsDue(invitation, invitation.createdAt);
      if (due) answer(world, invitation, due.waiting, due.answering, InvitationStatus.accepted);
    }
    for (const { messages } of world.threads.values()) {
      // After a reply the last message is addressed to a played member, so the thread rests until
      // that person writes again.
      const last = messages.at(-1);
      const due = last && whoIsDue(last, last.sentAt);
      if (due) reply(world, due.answering, due.waiting);
    }
  }

  const timer = setInterval(takeTurns, waitMs / 4);
  // The caller must run this to end the timer.
  return () => clearInterval(timer);
}

function reply(world: World, from: Member, to: Member) {
  // Nothing is stored on a refusal, so the message stays due and is tried again in the next round.
  if (!mayWrite(world, from, to)) return;
  const thread = world.openThread(from.uuid, to.uuid);
  const replies = inLanguage(REPLIES, to.language);
  // The number of lines already written picks the next one: 0 gives the first, and after five the
  // list starts over.
  const written = thread.messages.filter((message) => message.from === from.uuid).length;
  // A function as replacement inserts the name literally, even if it contains a pattern such as
  // "$&".
  const body = replies[written % replies.length].replace('{name}', () => to.name);
  // The thread is marked as read before the reply is added to it.
  markRead(thread, from.uuid);
  deliver(world, from, to, thread, keepMessage(world, from, to, { body }).message);
}
