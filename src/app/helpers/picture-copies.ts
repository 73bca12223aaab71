import { report } from '@dmrdev/valtry';
import { files } from '@/platform/files';

async function deleteCached(copies: RegExp) {
  const names = await files.listCache().catch(report('tidying the cache', []));
  const found = names.filter((name) => copies.test(name));
  await Promise.allSettled(found.map((name) => files.deleteFromCache(name)));
}

/** The system's picker leaves a copy of each picture in the cache. */
export const deleteImagePickerTempFiles = () => deleteCached(/^ImagePicker\//);

/** These, the shrunk ones, the camera's, the fetched, and the voices that were never sent. */
export const deleteOwnCopies = () =>
  deleteCached(/^(ImagePicker|ImageManipulator|Audio|ExpoAudio)\/|^VisionCamera_|^picture-/);
