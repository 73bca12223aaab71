import dayjs from 'dayjs';
import type { Store } from 'redux';

import { hideRatingApp, requestAppRating, type ApplicationState } from '@dmrdev/valtry';
import { getAppname, isSelvane } from '@/app/constants/brand';
import { appLink, selvaneAppLink } from '@/app/constants/links';
import { device, deviceOS } from '@/platform/device';
import { links } from '@/platform/links';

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
  if (rating >= GOOD_RATING && review) await links.open(isSelvane ? selvaneAppLink : appLink);
}
