/*
 * Adds the crop to a picture's addresses as a `t` parameter: x 10, y 20, w 300 and h 400 give
 * `t=10_20_300_400`.
 */
import type { Amount } from '@dmrdev/valtry';
interface CroppedPicture {
  url?: string | null;
  thumbnail?: string | null;
  crops?: Partial<Record<'x' | 'y' | 'w' | 'h', Amount | null>> | null;
}

const addToQuery = (url: string | null | undefined, value: string) =>
  url && `${url}${url.includes('?') ? '&' : '?'}t=${value}`;

/** Another crop makes another address, so that the old cut doesn't come out of the cache. */
export const usePhotoCacheBust = <Picture extends CroppedPicture>(pictures?: Picture[] | null) =>
  (pictures ?? []).map((picture) => {
    const { x, y, w, h } = picture.crops ?? {};
    const crop = [x, y, w, h];
    // Compared with null and undefined because 0 is a valid edge. An incomplete crop gives the
    // same picture object back.
    if (crop.some((value) => value === undefined || value === null)) return picture;
    const key = crop.join('_');
    return {
      ...picture,
      ...(picture.url && { url: addToQuery(picture.url, key) }),
      ...(picture.thumbnail && { thumbnail: addToQuery(picture.thumbnail, key) }),
    };
  });
