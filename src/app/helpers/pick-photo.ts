import { deviceOS } from '@/platform/device';
import { opensOnlyInPress } from '@/platform/leaving';
import { permissions } from '@/platform/permissions';
import {
  copyToSend,
  getPictureSize,
  pickPictures,
  takePicture,
  type Picture,
} from '@/platform/pictures';

import { checkUpdatePermission, isGranted } from './permissions';
import { VALID_FILE_TYPES } from './pictures';

export type PhotoSource = 'camera' | 'library';

export interface PickerSettings {
  /** From 0 to 1. */
  quality: number;
  maxWidth: number;
  maxHeight: number;
}

export type PhotoPick =
  | { outcome: 'picked'; picture: Picture }
  | { outcome: 'cancelled' | 'refused' | 'wrong-type' | 'failed' };

const USUAL: PickerSettings = {
  quality: deviceOS === 'ios' ? 0.8 : 0.7,
  maxWidth: 2048,
  maxHeight: 2048,
};

async function mayUseCamera() {
  // A browser's file field needs no permission.
  if (opensOnlyInPress) return true;
  let status = await permissions.check('camera');
  if (status === 'denied') {
    status = await permissions.request('camera');
    void checkUpdatePermission();
  }
  return isGranted(status);
}

/**
 * One photo, no larger than the settings allow. The library needs no permission: the system's own
 * picker shows the app nothing but what the member chooses.
 */
export async function pickPhoto(source: PhotoSource, settings = USUAL): Promise<PhotoPick> {
  try {
    if (source === 'camera' && !(await mayUseCamera())) return { outcome: 'refused' };
    const [picture] = source === 'camera' ? [await takePicture()] : await pickPictures();
    if (!picture) return { outcome: 'cancelled' };
    if (picture.type && !VALID_FILE_TYPES.includes(picture.type)) return { outcome: 'wrong-type' };
    // A browser hands over any file with a picture's ending; measuring it fails if it is none.
    if (picture.width === 0) await getPictureSize(picture.uri);
    return { outcome: 'picked', picture: await copyToSend(picture, settings) };
  } catch {
    // The member is told that the picture can't be used.
    return { outcome: 'failed' };
  }
}
