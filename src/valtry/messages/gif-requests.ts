import { create, isAxiosError } from 'axios';

import { GIF_API, GIF_LIMIT } from '../core/constants';
import { ENDPOINTS } from '../core/endpoints';

export interface Gif {
  id: string;
  /** The renditions by name, each with its address and size. */
  images: Record<string, unknown>;
}

const { GET_BY_SEARCH, GET_BY_TRENDING, GET_BY_ID } = ENDPOINTS.GIPHY;

const TIMEOUT_MS = 5_000;

/** Goes to an outside service: it gets nothing of the session, and its troubles aren't ours. */
async function getGifs<Reply>(url: string, params?: object): Promise<Reply> {
  const reply = await create({ timeout: TIMEOUT_MS }).get(url, {
    params: { api_key: GIF_API, ...params },
  });
  return reply.data.data;
}

/** GIFs that match a text, or those popular now. */
export const getGifList = (limit = GIF_LIMIT, offset = 0, q = '') =>
  getGifs<Gif[]>(q ? GET_BY_SEARCH.url : GET_BY_TRENDING.url, {
    ...(q && { q }),
    limit,
    offset,
    timeStamp: Date.now(),
  });

/** A GIF that is no more is none. */
function withoutLost(failure: unknown): [] {
  if (isAxiosError(failure) && failure.response?.status === 404) return [];
  throw failure;
}

export const getGifsById = (ids: string[]): Promise<Gif[]> =>
  getGifs<Gif[]>(GET_BY_ID.url, { ids: ids.join(',') }).catch(withoutLost);

export const getGifById = (id: string): Promise<Gif | []> =>
  getGifs<Gif>(`${GET_BY_ID.url}/${encodeURIComponent(id)}`).catch(withoutLost);
