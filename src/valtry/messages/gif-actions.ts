import { actionsOf, failed, started } from '../core/state/action';
import type { Gif } from './gif-requests';
import { MessageActionsTypes } from './types';

const action = actionsOf(MessageActionsTypes);

const withGifs = (data: Gif[]) => ({ data });

/** Without a search text: what is popular now. */
export const getGifList = action(
  'GET_GIF_LIST',
  (limit: number, offset: number, search?: string) => ({ search, limit, offset }),
);
export const getGifListAttempt = action('GET_GIF_LIST_ATTEMPT', started);
export const getGifListSuccess = action('GET_GIF_LIST_SUCCESS', withGifs);
export const getGifListError = action('GET_GIF_LIST_FAIL', failed);

export const getGifsById = action('GET_GIFS_BY_ID', (gifIds: string[]) => ({ gifIds }));
export const getGifsByIdAttempt = action('GET_GIFS_BY_ID_ATTEMPT', started);
export const getGifsByIdSuccess = action('GET_GIFS_BY_ID_SUCCESS', withGifs);
export const getGifsByIdError = action('GET_GIFS_BY_ID_FAIL', failed);
