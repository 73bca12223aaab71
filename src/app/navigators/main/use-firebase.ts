import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';

import {
  getMyProfile,
  report,
  sendFirebaseClickEvent,
  useReduxStoreEventListener,
} from '@dmrdev/valtry';
import { device } from '@/platform/device';
import { engagement } from '@/platform/engagement';
import { push, type PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';

import { useOnForegroundBackground, useReloadApp } from '@/app/hooks/app-state';
import { takeLaunchTap } from '@/app/navigation/links/launch-link';
import { routePush, type PushData } from '@/app/navigation/push-routes';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { checkPushToken, registerDevice } from '@/app/service/register-device';

async function followTap(dispatch: Dispatch, data?: PushData | null) {
  if (!data?.deeplink) return;
  const [uuid, entity, premium] = await Promise.all(
    (['uuid', 'entity', 'premium'] as const).map(storage.getItem),
  );
  const isPremium = premium === 'true' || entity === '2';
  dispatch(
    sendFirebaseClickEvent({
      // The server's name for the app, in both brands.
      vindara: {
        platform: 'android',
        device: device.deviceId,
        os_version: device.apiLevel,
        app_version: device.version,
        user_id: uuid ?? '',
        user_gender: entity ?? '1',
        premium: isPremium,
      },
      payload: { ...data, threadId: Number(data.threadId) || 0 },
    }),
  );
  await routePush(data, { uuid: Number(uuid), isPremium });
}

/** The tap that the entry module has kept, once. */
async function takeKeptTap() {
  const kept = await storage.getItem('ClickPushEventData');
  if (!kept) return null;
  await storage.removeItem('ClickPushEventData');
  return JSON.parse(kept) as PushData;
}

function initFirebaseClickEvent(dispatch: Dispatch) {
  const follow = async (message: PushMessage | null) => {
    const kept = await takeKeptTap().catch(report('reading a tapped message', null));
    // An older tap that was kept must not take the place of this one.
    await followTap(dispatch, message?.data?.deeplink ? message.data : kept);
  };
  follow(takeLaunchTap()).catch(report('following a push message'));
  return push.onOpened((message) => void follow(message).catch(report('following a push message')));
}

function initFirebase(dispatch: Dispatch) {
  engagement.showPendingMessage();
  checkPushToken(dispatch).catch(report('registering the device'));
}

/** Push messages, for as long as a member is signed in. */
export function useFirebase() {
  const dispatch = useDispatch();
  const { reloadApp } = useReloadApp();

  useEffect(() => initFirebase(dispatch), [dispatch]);
  useOnForegroundBackground(() => initFirebase(dispatch));
  useEffect(
    () =>
      push.onTokenChange(
        (token) => void checkPushToken(dispatch, token).catch(report('registering the device')),
      ),
    [dispatch],
  );
  useReduxStoreEventListener('renewTokenSuccess', (renewal) => {
    if (renewal?.shouldUpdateDevice)
      registerDevice(dispatch, { needsToken: true }).catch(report('registering the device'));
  });

  useEffect(() => initFirebaseClickEvent(dispatch), [dispatch]);

  // Nothing is shown of these: the banners of the running app come from the chat server.
  useEffect(() => {
    async function receive({ data }: PushMessage) {
      if (!data) return;
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.FOREGROUND_NOTIF_RECEIVED);
      if (data.notif_type === 'reload_app') reloadApp(10_000);
      const uuid = Number(await storage.getItem('uuid'));
      if (data.notif_type === 'reset_profile' && uuid) dispatch(getMyProfile(uuid));
    }
    return push.onForegroundMessage(
      (message) => void receive(message).catch(report('receiving a push message')),
    );
  }, [dispatch, reloadApp]);
}
