import dayjs from 'dayjs';
import type { Store } from 'redux';

import { hideRatingApp, requestAppRating, type ApplicationState } from '@dmrdev/valtry';
import { getAppname } from '@/app/constants/brand';
import { openStore } from '@/app/navigation/app-store';
import { device, deviceOS } from '@/platform/device';

/** From here on the member is asked for words, and led to the store. */
export const GOOD_RATING = 4;

export async function onRequestAppRating(
  { dispatch, getState }: Store<ApplicationState>,
  rating: number,
  review: string,
) {
  dispatch(hideRatingApp());
  const installed = await device.getInstallTime();
  dispatch(
    requestAppRating({
      rating,
      review,
      appVersion: getState().appVersion.data?.version,
      appName: getAppname(),
      deviceOS,
      deviceOSVersion: device.apiLevel,
      dateInstallAppVersion: dayjs(installed).format('YYYY-MM-DD HH:mm:ss'),
      deviceModel: 'Unknown',
      deviceUUID: 'Unknown',
    }),
  );
  if (rating >= GOOD_RATING && review) await openStore();
}
