import type { Store } from 'redux';

import {
  addModalQueue,
  getMyProfile,
  getStatistic,
  isLimitVisit,
  report,
  setActiveModal,
  setSuccessSkipModal,
  type ApplicationState,
} from '@dmrdev/valtry';
import { CONSTANTS } from '@/app/constants/links';
import { isIos } from '@/app/helpers/screen';
import { windowsGone } from '@/app/navigation/open-windows';

import type { SendInvitationParams } from '../params';

const NEXT_PROFILE = 100;
const LAST_FREE_NOTICE = 1000;
const FIRST_INVITATION_NOTICE = 1500;

interface Sent {
  isSuper: boolean;
  /** The member's first invitation ever. */
  isFirst: boolean;
  /** As counted when it was sent, if it was. */
  invitationsLeft?: number;
}

/** Asks how many invitations are left. */
export function renewRights({ dispatch, getState }: Store<ApplicationState>, isSuper: boolean) {
  const { premium, uuid } = getState().monprofil.monprofil;
  const counters = premium ? undefined : getStatistic(true, CONSTANTS.WEBAPP_TYPE_ANDROID);
  if (counters) dispatch(counters);
  if (isSuper && uuid) dispatch(getMyProfile(uuid));
}

/** What follows an invitation. It outlasts the modal, so no timer is ever cancelled. */
export async function afterSend(
  { dispatch, getState }: Store<ApplicationState>,
  { profile: { name }, showFirstInvitation, onNext }: SendInvitationParams,
  { isSuper, isFirst, invitationsLeft }: Sent,
) {
  const { modal, monprofil } = getState();
  const { premium } = monprofil.monprofil;
  // It speaks of free invitations, which a pass has without end.
  if (isFirst && name && !premium)
    setTimeout(() => showFirstInvitation?.(name), FIRST_INVITATION_NOTICE);

  if ([modal.active, ...modal.queue].includes('limitVisitProfile')) dispatch(setActiveModal(''));
  // A count that can't be read keeps nobody out.
  if (await isLimitVisit().catch(report('counting visits', false)))
    return void dispatch(addModalQueue('limitVisitProfile'));
  // An iPhone shows nothing new while the modal is leaving.
  if (isIos) await windowsGone();
  dispatch(setSuccessSkipModal(isSuper ? 'SUPER_LIKE' : 'SUCCESS'));
  setTimeout(() => onNext?.(), NEXT_PROFILE);
  if (!premium && invitationsLeft !== undefined && invitationsLeft <= 1)
    setTimeout(() => dispatch(addModalQueue('lastFreeInvitation')), LAST_FREE_NOTICE);
}
