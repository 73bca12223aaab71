import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { formatTimeCall } from '@/app/helpers/dates';
import { useBackKey } from '@/app/hooks/use-back-key';
import { useIsUnderWindow } from '@/app/modals/host/ModalHost';
import { onOwnScreen } from '@/app/navigation/own-screen';
import type { ScreenProps } from '@/app/navigation/routes';
import { CallSession } from '@/app/service/call/call-session';
import { getDuration, isRinging } from '@/app/service/call/call-state';
import { line } from '@/app/service/call/line';
import { hideKeyboard } from '@/platform/keyboard';
import { TopLayer } from '@/platform/top-layer';

import { CallView } from './CallView';

const WORTH_FEEDBACK = 60_000;

const stay = () => {};

/** Shows the call that is on the line, or places one. */
export function Call({ route, navigation }: ScreenProps<'Call'>) {
  const store = useStore<ApplicationState>();
  const [call] = useState(() => {
    const { toId, name = '', photo = '' } = route.params ?? {};
    // An address gives only texts: no link can place a call.
    const isPlaced = typeof toId === 'number' && !line.getRunning();
    return isPlaced ? new CallSession(store, { uuid: toId, name, photo }) : line.getRunning();
  });
  const hasWindow = useIsUnderWindow();
  const isFocused = useIsFocused();
  useBackKey(stay);

  const leave = useEffectEvent(() => {
    const feedback = call && describeForFeedback(call);
    const action = feedback ? StackActions.replace('CallFeedback', feedback) : StackActions.pop();
    onOwnScreen({ navigation, route }, action);
  });

  useEffect(() => {
    if (!call) {
      const timer = setTimeout(() => leave());
      return () => clearTimeout(timer);
    }
    let isShown = true;
    hideKeyboard();
    // Or a browser's Forward would call again.
    navigation.setParams({ toId: undefined });
    call.show();
    if (!call.isOver && call !== line.getLatest()) line.take(call);
    void call.gone.then(() => isShown && leave());
    return () => {
      isShown = false;
      call.leaveScreen();
    };
  }, [call, navigation]);

  // Something was opened from outside while it rang: the bar goes on with it.
  useEffect(() => {
    if (!isFocused && call && isRinging(call.getState())) leave();
  }, [call, isFocused]);

  if (!call) return null;
  // A window that was open when the call came must not hide that the microphone is.
  return hasWindow && isFocused ? (
    <TopLayer isOverWindow onDismiss={stay}>
      <CallView call={call} />
    </TopLayer>
  ) : (
    <CallView call={call} />
  );
}

function describeForFeedback({ getState, getCallId, partner }: CallSession) {
  const duration = getDuration(getState(), Date.now());
  const callId = getCallId();
  if (duration < WORTH_FEEDBACK || !callId) return undefined;
  const { uuid: youId, name, photo } = partner;
  return { callId, callTime: formatTimeCall(duration), name, photo, youId };
}
