import { use } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  getMyProfile,
  selectMe,
  toNumber,
  updateMyProfil,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { MainContext } from '@/app/modals/main/MainContext';

import { useSecondsLeft } from '../use-seconds-left';

/** The member's boosts: how many are left, how long the present one runs, and how to start one. */
export function useBoost() {
  const dispatch = useDispatch();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const uuid = useSelector((state: ApplicationState) => state.sharedInfo.uuid);
  const monprofil = useSelector(selectMe);
  const isUpdating = useSelector((state: ApplicationState) => state.updatedProfil.isFetching);
  const minutes = monprofil.boost === 1 ? toNumber(monprofil.boostRemain) : 0;

  // The profile says how many minutes are left at the moment it arrives.
  const secondsLeft = useSecondsLeft(((monprofil.lastFetchedTime ?? 0) + minutes * 60) * 1000);

  useOnChange(secondsLeft, (before) => {
    if (before && !secondsLeft && uuid) dispatch(getMyProfile(uuid));
  });

  function start() {
    if (isShowForcePhoto) onCheckPhotoUser();
    else if (monprofil.uuid && !isUpdating)
      dispatch(updateMyProfil(monprofil.uuid, { account: { mise_avant: 1 } }));
  }

  return {
    member: monprofil,
    left: toNumber(monprofil.boostNumberRemain),
    secondsLeft,
    isStarting: isUpdating,
    start,
  };
}
