import { ECallEndType } from '@dmrdev/valtry';
import { displayXmppMessage as getDico } from '@/app/helpers/dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import { getAppStatus, onAppStatusChange } from '@/platform/app-state';
import { HeadlessJsService } from '@/platform/keep-alive';
import { onNetworkChange } from '@/platform/network';

import { selectIsDown } from '../is-down';
import type { CallSession } from './call-session';

const NETWORK_GRACE = 5000;
const AUDIO_TAKEN = 200;

/** Of the screens on which no call is received, this alone can lie over a signed-in member's. */
export const isOnNoCallScreen = () => NavigationService.getCurrentScreen() === 'VPN';

/** What ends or disturbs a call from outside. Each of the functions returned stops one watch. */
export const watchSurroundings = (call: CallSession) => [
  watchNetwork(call),
  call.store.subscribe(() => selectIsDown(call.store.getState()) && call.hangUp()),
  NavigationService.container.addListener(
    'state',
    () => isOnNoCallScreen() && call.end(ECallEndType.CloseTrack),
  ),
  HeadlessJsService.listen({
    onButton: (button) => (button === 'end_call' ? call.hangUp() : call.toggleSpeaker()),
    onDestroy: () => call.end(ECallEndType.CloseTrack),
    onLeaving({ losesAudio }) {
      keepAlive(call);
      if (losesAudio) setTimeout(() => restartAudio(call), AUDIO_TAKEN);
    },
  }),
  HeadlessJsService.stop,
];

function watchNetwork(call: CallSession) {
  let grace: ReturnType<typeof setTimeout> | undefined;
  const stop = onNetworkChange(({ isConnected }) => {
    clearTimeout(grace);
    if (!isConnected) grace = setTimeout(() => call.fail(ECallEndType.End), NETWORK_GRACE);
  });
  return () => {
    clearTimeout(grace);
    stop();
  };
}

function restartAudio(call: CallSession) {
  if (call.getState().phase === 'CONNECTED') call.restartAudio();
}

export function keepAlive(call: CallSession) {
  const { phase, connectedAt = 0 } = call.getState();
  if (phase !== 'CONNECTED') return;
  HeadlessJsService.start({
    callId: call.getCallId(),
    callStartTime: connectedAt,
    callerName: call.partner.name || getDico('ongoing_call'),
    callerAvatar: call.partner.photo,
    notificationTitle: getDico('ongoing_call'),
    notificationContent: getDico('call_duration_content'),
    speakerText: getDico('Speaker'),
    endCallText: getDico('end_call'),
  });
}

/** The microphone isn't opened behind the member's back. `keep` is given the way to stop waiting. */
export const untilInSight = (keep: (stop: () => void) => void) =>
  new Promise<void>((resolve) => {
    if (getAppStatus() === 'active') resolve();
    else keep(onAppStatusChange((status) => status === 'active' && resolve()));
  });
