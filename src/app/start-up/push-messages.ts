import { deviceOS } from '@/platform/device';
import { push, type PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';

import { ANALYTIC_EVENTS, LogService } from '../service/log-service';

async function raiseBadge() {
  if (deviceOS === 'ios') await push.setBadge((await push.getBadge()) + 1);
}

export async function receiveInBackground({ data }: PushMessage) {
  if (!data) return;
  // A link can carry what signs the member in.
  const { deeplink, link, ...payload } = data;
  const report = LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.BACKGROUND_NOTIF_RECEIVED, {
    payload: JSON.stringify(payload),
  });
  if (data.notif_type === 'reset_profile') await storage.setItem('shouldFetchMyProfile', 'true');
  if (data.notif_type === 'reload_app') await storage.setItem('shouldReloadApp', 'true');
  // The message itself shows without it.
  if (data.tag === 'message') await raiseBadge().catch(() => {});
  await report;
}

/** Keeps what was tapped for the screen that leads to it; links find their way themselves. */
export async function keepOpened({ data }: PushMessage) {
  if (data && !data.deeplink) await storage.setItem('ClickPushEventData', JSON.stringify(data));
}

export function listenToPushMessages() {
  push.onBackgroundMessage(receiveInBackground);
  push.watchOpened((message) => void keepOpened(message));
}
