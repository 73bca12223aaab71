import { useEffect, useEffectEvent, useRef } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';

import { addModalQueueSearchScreen, report, toNumber, type ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService } from '@/app/navigation/navigation-service';
import { storage } from '@/platform/storage';

import { paysForVisits } from '../limits';

export type Prompt =
  | 'limitFreeInvitation'
  | 'backRemainWarning'
  | 'superInvitationLeft'
  | 'incognitoTooltip'
  | 'firstInvitation';

// Spelt so.
export const TOOLTIP_SEEN = 'incognitoTooltilDisplayed';

const SETTLING = 250;

const selectIsSettled = (state: ApplicationState) =>
  Boolean(state.monprofil.monprofil.uuid) &&
  !state.monprofil.isFetching &&
  !state.statistic.isFetching &&
  !state.highlightedInvitations.isFetching &&
  !state.discovery.isFetching &&
  !state.modal.active &&
  !state.successSkipModal.data;

const selectRights = ({ monprofil: { monprofil: me } }: ApplicationState) => ({
  backs: toNumber(me.backProfileRemain),
  supers: toNumber(me.superInvitationRemain),
  isIncognito: Boolean(me.canEditIncognito && me.incognitoEnable),
});

/** Queues what the member should be told about their rights, once nothing else is going on. */
export function usePromptChecks(isWatching: boolean, visitsLeft = Infinity) {
  const { dispatch, getState } = useStore<ApplicationState>();
  const isSettled = useSelector(selectIsSettled) && isWatching;
  const { backs, supers, isIncognito } = useSelector(selectRights, shallowEqual);
  const known = useRef({ backs, supers });
  const isCountOwed = useRef(false);

  // The first count, and a purchase by somebody who had none, are no news.
  useOnChange(supers, () => {
    if (!known.current.supers) known.current.supers = supers;
  });

  const check = useEffectEvent(async () => {
    const queue = (prompt: Prompt) => dispatch(addModalQueueSearchScreen(prompt));
    const before = known.current;
    known.current = { backs, supers };
    if (paysForVisits(getState()) && visitsLeft < 0) queue('limitFreeInvitation');
    if (backs === 1 && before.backs > 1) queue('backRemainWarning');

    const hasChanged = supers !== before.supers;
    // Somebody out of visits is on the way to the offers, and hears of the count afterwards.
    const isOutOfVisits = !getState().monprofil.monprofil.premium && visitsLeft <= 0;
    const isBack = isCountOwed.current && NavigationService.getLastScreen() === 'Subscription';
    if (isBack || (hasChanged && !isOutOfVisits)) queue('superInvitationLeft');
    isCountOwed.current = !isBack && (isCountOwed.current || (hasChanged && isOutOfVisits));

    if (isIncognito && (await storage.getItem(TOOLTIP_SEEN)) !== 'true') queue('incognitoTooltip');
  });

  useEffect(() => {
    if (!isSettled) return;
    const timer = setTimeout(() => check().catch(report('choosing a prompt')), SETTLING);
    return () => clearTimeout(timer);
  }, [backs, isIncognito, isSettled, supers, visitsLeft]);
}
