import type { FastifyInstance } from 'fastify';

import type { World } from '../world/world';

export { utc } from '../world/time';

/** The requests of one area of the app. */
export type Area = (app: FastifyInstance, world: World) => void;

export const languageOf = (headers: Record<string, unknown>) =>
  String(headers['x-client-lang'] || 'en');

export const done = (message: string) => ({ success: { message } });

/** The slice of a list that `start` and `size` ask for. */
export function page<T>(list: T[], query: { start?: string; size?: string }, usual = 20): T[] {
  const start = Number(query.start) || 0;
  return list.slice(start, start + (Number(query.size) || usual));
}
