import { MessageDetail } from './records';

const keysOf = ({ id, options }: MessageDetail) =>
  options?.uuid === undefined ? [id] : [options.uuid, id];

/** The cached copy stays, with what only the server knows. */
function refresh(held: MessageDetail, { isRead, options }: MessageDetail): MessageDetail {
  const mine = held.options;
  // Its GIF may have arrived while the GIF service was silent.
  const giphyImages = mine?.giphyImages ?? options?.giphyImages;
  const isSame =
    (held.isRead || !isRead) &&
    !mine?.sending &&
    mine?.feeling === options?.feeling &&
    mine?.giphyImages === giphyImages;
  if (isSame) return held;
  return new MessageDetail({
    ...held,
    isRead: held.isRead || isRead,
    options: { ...mine, feeling: options?.feeling, giphyImages, sending: undefined },
  });
}

const isNewer = (one: MessageDetail, other: MessageDetail) =>
  Boolean(one.options?.sending) || (one.datetime ?? '') >= (other.datetime ?? '');

/** Takes a page of the server into what the app holds of a conversation; both are newest first. */
export function mergePage(held: MessageDetail[], page: MessageDetail[]): MessageDetail[] {
  const places = new Map(
    held.flatMap((message, place) => keysOf(message).map((key) => [key, place] as const)),
  );
  const paged = new Set(page.flatMap(keysOf));
  const isOnlyHeld = (message: MessageDetail) => !keysOf(message).some((key) => paged.has(key));
  const merged: MessageDetail[] = [];
  let next = 0;
  let isJoined = false;
  for (const message of page) {
    const place = keysOf(message)
      .map((key) => places.get(key))
      .find((found) => found !== undefined);
    if (place === undefined) {
      while (next < held.length && isOnlyHeld(held[next]) && isNewer(held[next], message)) {
        merged.push(held[next++]);
      }
      merged.push(message);
      continue;
    }
    isJoined = true;
    while (next < place) merged.push(held[next++]);
    if (next === place) merged.push(refresh(held[next++], message));
  }
  // Between a page that is newer than all and the rest there may be messages that nobody loaded.
  const isApart = !isJoined && next < held.length && merged.length > next;
  return isApart ? merged : [...merged, ...held.slice(next)];
}
