import type { Dispatch } from 'redux';

import { displayError, report, setGeolocation, type ApplicationState } from '@dmrdev/valtry';
import { isGranted, openPermissions } from '@/app/helpers/permissions';
import { permissions } from '@/platform/permissions';
import { getPosition } from '@/platform/position';
import { storage } from '@/platform/storage';

export const selectPosition = ({ geolocation }: ApplicationState) => geolocation.geolocation;

/** Stores where the device is, if the member has allowed that; tells whether it could. */
export async function locate(dispatch: Dispatch) {
  const status = await permissions
    .check('location')
    .catch(report('reading a permission', 'unavailable' as const));
  const position = isGranted(status) && (await getPosition());
  if (!position) return false;
  void storage.setItem('lastFetchLocation', String(Math.floor(Date.now() / 1000)));
  dispatch(setGeolocation(position));
  return true;
}

/** Asks for the permission where that is still possible, and else leads to where it is given. */
export async function askForLocation(dispatch: Dispatch) {
  const status = await permissions.check('location');
  if (isGranted(status)) return true;
  if (status === 'denied' && (await permissions.request('location')) === 'granted') return true;
  const reason = 'geolocation_unavailable';
  if (status === 'unavailable') dispatch(displayError(reason));
  else await openPermissions(dispatch, status === 'denied' ? undefined : reason);
  return false;
}
