import { changeWhere } from '../core/state/lists';
import type { Gif } from './gif-requests';
import type { GifImages } from './message-options';
import type { MessageDetail } from './records';

type WithGifs = Pick<MessageDetail, 'options' | 'parentMessage'>;

/** A made-up id would fail the request, with an error report and for the real GIFs beside it. */
const isGifId = (id = '') => /^[\w-]{1,64}$/.test(id);

/** The GIFs that messages show or quote and whose images they lack, each once. */
export const findBareGifs = (messages: WithGifs[]): string[] => [
  ...new Set(
    messages
      .flatMap(({ options, parentMessage }) => [options, parentMessage])
      .flatMap((holder) => (holder?.giphy && !holder.giphyImages ? holder.giphy : []))
      .filter(isGifId),
  ),
];

/** Lays the images of these GIFs over the messages that show or answer them. */
export function addGifImages<Entry extends WithGifs>(messages: Entry[], gifs: Gif[]): Entry[] {
  const images = new Map(gifs.map((gif) => [gif.id, gif.images as GifImages]));
  const isBare = (holder?: WithGifs['parentMessage']) =>
    !holder?.giphyImages && images.has(holder?.giphy ?? '');
  const complete = (holder?: WithGifs['parentMessage']) =>
    isBare(holder) ? { ...holder, giphyImages: images.get(holder?.giphy ?? '') } : holder;
  return changeWhere(
    messages,
    ({ options, parentMessage }) => isBare(options) || isBare(parentMessage),
    ({ options, parentMessage }) =>
      ({ options: complete(options), parentMessage: complete(parentMessage) }) as Partial<Entry>,
  );
}
