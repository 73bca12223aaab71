import type { Dispatch } from 'redux';

import { updateSharedInfo } from '@dmrdev/valtry';
import { storage } from '@/platform/storage';

const keyOf = (uuid: number | string) => `blur_version_${uuid}` as const;

/** Gives the member's blurred photos new addresses, so that no cache shows the old ones. */
export function updateBlurVersion(dispatch: Dispatch, uuid?: number | string) {
  const blurVersion = String(Date.now());
  dispatch(updateSharedInfo({ blurVersion }));
  if (uuid) void storage.setItem(keyOf(uuid), blurVersion);
}

export async function restoreBlurVersion(dispatch: Dispatch, uuid: number | string) {
  const blurVersion = await storage.getItem(keyOf(uuid));
  if (blurVersion) dispatch(updateSharedInfo({ blurVersion }));
}
