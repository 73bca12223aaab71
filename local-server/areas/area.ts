import type { FastifyInstance } from 'fastify';

import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import type { World } from '../world/world';

/** The requests of one area of the app. */
export type Area = (app: FastifyInstance, world: World) => void;

/** The member whom a request names. */
export function namedMember(world: World, uuid: unknown): Member {
  const member = world.member(uuid);
  if (!member) throw new Refusal(404, 'error_try_again');
  return member;
}

/** The member whose number and key a link carries. */
export function linkedMember(world: World, { uuid, puk }: { uuid: string; puk: string }): Member {
  const member = world.member(uuid);
  if (!member || member.puk !== puk) throw new Refusal(400, 'bad_token');
  return member;
}

export const languageOf = (headers: Record<string, unknown>) =>
  String(headers['x-client-lang'] || 'en');

export const done = (message: string) => ({ success: { message } });

/** The slice of a list that `start` and `size` ask for. */
export function page<T>(list: T[], query: { start?: string; size?: string }, usual = 20): T[] {
  const start = Number(query.start) || 0;
  return list.slice(start, start + (Number(query.size) || usual));
}
