import type { Part } from './types';

/** A phone has all its code with it. */
export async function loadSharedCode(_upTo?: Part) {}

export async function renewOutdatedPage(error: unknown): Promise<never> {
  throw error;
}
