/*
 * Holds two separate stores of GIFs: the pages of the picker's search, and the GIFs looked up by
 * id for messages. Both add results through the same append, so a GIF that comes again changes
 * nothing. In the picker, a request with offset 0 starts a new list, and a later one keeps what is
 * there.
 */
import { GIF_LIMIT } from '../core/constants';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './gif-actions';
import type { Gif } from './gif-requests';

interface PickerState {
  isFetching: boolean;
  /** Every result of the search so far. */
  data: Gif[];
  /** The last page. */
  lastData: Gif[];
  /** Of the next page. */
  offset: number;
  /**
   * The offset moves by this much, whatever the page held. With 20, a page of 20 leads from offset
   * 0 to 20 and leaves hasMore true; a page of 7 ends the list.
   */
  limit: number;
  search?: string;
  error: string;
  hasMore: boolean;
}

const emptyPicker: PickerState = {
  isFetching: false,
  data: [],
  lastData: [],
  offset: 0,
  limit: GIF_LIMIT,
  search: '',
  error: '',
  hasMore: true,
};

/** The records followed by those that aren't among them yet. */
function append(held: Gif[], page: Gif[]) {
  // A Map keeps the order of arrival: [a, b] and a page [b, c] give [a, b, c], with the first b.
  const gifs = new Map(held.map((gif) => [gif.id, gif]));
  for (const gif of page) if (!gifs.has(gif.id)) gifs.set(gif.id, gif);
  return [...gifs.values()];
}

/** What the picker shows. */
export const gifs = slice(emptyPicker)
  .on(actions.getGifList, ({ limit, offset, search }, { data }) => ({
    data: offset ? data : [],
    offset,
    limit,
    search,
    isFetching: true,
    hasMore: true,
  }))
  .on(actions.getGifListAttempt, { error: '', isFetching: true })
  .on(actions.getGifListSuccess, ({ data: page }, { data, offset, limit }) => ({
    ...done,
    data: append(data, page),
    lastData: page,
    offset: offset + limit,
    hasMore: page.length >= limit,
  }))
  .on(actions.getGifListError, ({ error }) => ({ error, isFetching: false, hasMore: false }));

const noGifs: { isFetching: boolean; data: Gif[]; error: string } = {
  isFetching: false,
  data: [],
  error: '',
};

/** The GIFs of the messages that were loaded. */
export const gifsById = slice(noGifs)
  .on([actions.getGifsById, actions.getGifsByIdAttempt], { isFetching: true, error: '' })
  .on(actions.getGifsByIdSuccess, ({ data: page }, { data }) => ({
    ...done,
    data: append(data, page),
  }))
  .on(actions.getGifsByIdError, ({ error }) => ({ error, isFetching: false }));
