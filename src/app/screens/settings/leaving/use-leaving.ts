import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';

import {
  deleteMyAccount,
  displayError,
  report,
  resetReduxData,
  suspendMyAccount,
  type ApplicationState,
} from '@dmrdev/valtry';
import { readEnvironment } from '@/app/constants/environment';
import { WEB_URL } from '@/app/constants/links';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { asyncLogout } from '@/app/service/log-out';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import {
  checkUpdatePukRememberDevice,
  removeValueRememberDevice,
} from '@/app/service/remember-device';
import { storage } from '@/platform/storage';

export type SuspendDeleteMode = 'SUSPEND' | 'DELETE';

export interface Farewell {
  mode: SuspendDeleteMode;
  /** Where a member who has deleted the account can say why. */
  feedbackUrl?: string;
}

async function getFeedbackUrl(uuid: string, security?: string) {
  if (!uuid || !security) return undefined;
  const gender = (await storage.getItem('entity')) ?? '';
  const { mode } = await readEnvironment();
  const sites: Record<string, string> = WEB_URL;
  const site = sites[mode?.toUpperCase()] ?? WEB_URL.PROD;
  const page = `unregister/${uuid}/${encodeURIComponent(security)}`;
  return `${site}/${page}?deviceOs=android&user_id=${uuid}&gender=${gender}`;
}

/** The two answers keep the signed-in screens up. Without them the welcome screen follows. */
function handOver({ dispatch, getState }: Store<ApplicationState>) {
  const { suspendAccount, deletedAccount } = getState();
  // Somebody may have signed in by a link meanwhile.
  if (!suspendAccount.success && !deletedAccount.success) return;
  dispatch(resetReduxData('suspendAccount'));
  dispatch(resetReduxData('deletedAccount'));
  void asyncLogout(dispatch);
}

/**
 * Suspends or deletes the account, and signs the device out at once. The farewell outlives the
 * session for as long as it can be seen, and no longer.
 */
export function useLeaving(isVisible: boolean) {
  const store = useStore<ApplicationState>();
  const suspension = useOwnRequest('suspendAccount');
  const deletion = useOwnRequest('deletedAccount');
  const [farewell, setFarewell] = useState<Farewell>();
  const isSeen = useRef(false);

  const leaveIfOver = useEffectEvent(() => farewell && handOver(store));
  useEffect(() => {
    if (!isVisible) return;
    isSeen.current = true;
    return () => {
      isSeen.current = false;
      leaveIfOver();
    };
  }, [isVisible]);

  async function signOut(next: Farewell) {
    await asyncLogout(store.dispatch, false);
    if (isSeen.current) setFarewell(next);
    else handOver(store);
  }

  async function suspend() {
    const { success, data, error } = await suspension.send(suspendMyAccount());
    if (error) return;
    if (!success) return void store.dispatch(displayError('error_try_again'));
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.SUSPENSION_VALIDATED);
    await checkUpdatePukRememberDevice(data?.puk);
    await signOut({ mode: 'SUSPEND' });
  }

  async function remove() {
    const uuid = String(store.getState().auth.uuid);
    const { success, data, error } = await deletion.send(deleteMyAccount());
    if (error || !success) return;
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.DELETION_VALIDATED);
    await removeValueRememberDevice(uuid).catch(report('forgetting the device'));
    const feedbackUrl = await getFeedbackUrl(uuid, data?.META?.params?.security).catch(
      report('finding the farewell questions', ''),
    );
    await signOut({ mode: 'DELETE', feedbackUrl });
  }

  return {
    farewell,
    suspend,
    remove,
    isSuspending: suspension.isBusy,
    isDeleting: deletion.isBusy,
  };
}
