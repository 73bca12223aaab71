import { report } from '@dmrdev/valtry';
import { delay } from '@/app/helpers/values';
import { files } from '@/platform/files';
import { getPictureSize, resizePicture } from '@/platform/pictures';

const SHOTS = 3;
const SHOT_INTERVAL = 500;
const LARGEST = { width: 480, height: 640 };

async function shrink(uri: string, shot: number) {
  const { width, height } = await getPictureSize(uri);
  const scale = Math.min(1, LARGEST.width / width, LARGEST.height / height);
  const copy = await resizePicture(uri, { width: Math.floor(width * scale), quality: 0.6 });
  // The first is shown while the member waits.
  if (shot > 0) files.deleteCopy(uri);
  return { uri: copy.uri, name: `selfie-${shot + 1}.jpg` };
}

/**
 * Up to three photos, half a second apart: the first in full size, and small copies to send. A shot
 * that fails ends the series; null when nothing came of it.
 */
export async function capture(takePhoto: () => Promise<string | undefined>) {
  const copies: ReturnType<typeof shrink>[] = [];
  let picture: string | undefined;
  for (let shot = 0; shot < SHOTS; shot++) {
    const pause = delay(SHOT_INTERVAL);
    const uri = await takePhoto().catch(report('photographing a face', undefined));
    if (!uri) break;
    picture ??= uri;
    const copy = shrink(uri, shot);
    // It is awaited only after the last shot.
    copy.catch(() => {});
    copies.push(copy);
    if (shot < SHOTS - 1) await pause;
  }
  const taken = (await Promise.allSettled(copies)).flatMap((copy) =>
    copy.status === 'fulfilled' ? copy.value : [],
  );
  return picture && taken.length ? { picture, files: taken } : null;
}
