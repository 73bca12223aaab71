import { useQueries } from '@tanstack/react-query';

import { detectAndPixelateFaces, type PixelatedFaces } from '@/app/helpers/face-pixelation-detect';

export interface FaceData extends PixelatedFaces {
  status: 'processing' | 'done' | 'error';
}

interface Photo {
  uri?: string;
  thumbnail?: string;
  /** The server's own pixelated copy. */
  thumb_blurred?: string | null;
}

const NOTHING: PixelatedFaces = { faces: [], imageWidth: 0, imageHeight: 0 };

let lastTurn: Promise<unknown> = Promise.resolve();

/** One photo at a time: each takes much memory. */
function detectInTurn(uri: string) {
  const turn = lastTurn.then(() => detectAndPixelateFaces(uri));
  // Its own caller hears of a failure.
  lastTurn = turn.catch(() => {});
  return turn;
}

/**
 * The pixelated faces of these photos, by their `uri` or else their `thumbnail`. A result is kept
 * for good; a failure is tried again, at once and whenever the photo is asked for anew.
 */
export function useFacePixelation(
  photos: readonly (Photo | null | undefined)[],
  enabled: boolean,
  useServerBlur = false,
) {
  const wanted = photos.filter((photo) => !(useServerBlur && photo?.thumb_blurred));
  const keys = [...new Set(wanted.flatMap((photo) => photo?.uri || photo?.thumbnail || []))];
  const results = useQueries({
    queries: keys.map((key) => ({
      queryKey: ['pixelatedFaces', key],
      queryFn: () => detectInTurn(key),
      enabled,
      staleTime: Infinity,
      gcTime: Infinity,
      retry: 2,
    })),
  });

  const faceDataMap: Record<string, FaceData | undefined> = {};
  for (const [i, { data, isFetching, isError }] of results.entries()) {
    if (data) faceDataMap[keys[i]] = { ...data, status: 'done' };
    else if (isFetching || isError)
      faceDataMap[keys[i]] = { ...NOTHING, status: isFetching ? 'processing' : 'error' };
  }
  return { faceDataMap, isProcessing: results.some(({ isFetching }) => isFetching) };
}
