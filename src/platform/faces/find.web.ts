import { loadSharedCode, renewOutdatedPage } from '../code';
import type { Detector } from './detector';

let starting: Promise<Detector> | undefined;

/** Large, so fetched when first needed. A start that failed is tried again by the next call. */
export function getDetector() {
  starting ??= loadSharedCode()
    .then(() => import('./detector'))
    .catch(renewOutdatedPage)
    .then(({ startDetector }) => startDetector());
  starting.catch(() => (starting = undefined));
  return starting;
}

/** The faces on a photo. Fails when it can't tell, so that no face is taken for absent. */
export const findFaces = async (uri: string) => (await getDetector()).findFaces(uri);
