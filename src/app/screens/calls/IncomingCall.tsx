import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { MAN, selectIsMan, WOMAN } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Avatar } from '@/app/components/portraits/Avatar';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIsUnderWindow } from '@/app/modals/host/ModalHost';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { CallSession } from '@/app/service/call/call-session';
import { isRinging } from '@/app/service/call/call-state';
import { line } from '@/app/service/call/line';
import { STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { TopLayer } from '@/platform/top-layer';

import { AnswerButton, HangUpButton } from './buttons';
import { useCallState } from './use-call-state';

const SLIDE = 250;
const TRAVEL = 200;

/** A call that rings: in a chat on the call screen, anywhere else in a bar at the top. */
export function IncomingCall() {
  const call = useSyncExternalStore(line.subscribe, line.getLatest);
  // The member has signed out.
  useEffect(() => line.drop, []);
  return call && <Ring key={call.uuid} call={call} />;
}

function Ring({ call }: { call: CallSession }) {
  const state = useCallState(call);
  const isShown = isRinging(state) && !state.isOnScreen;
  const hasWindow = useIsUnderWindow();
  const [isInSight, setIsInSight] = useState(false);
  const progress = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (progress.get() - 1) * TRAVEL }],
  }));

  useEffect(() => {
    if (isShown && NavigationService.getCurrentScreen() === 'Chat') return open(call);
    progress.set(withTiming(isShown ? 1 : 0, { duration: SLIDE }));
    const timer = setTimeout(() => setIsInSight(isShown), isShown ? 0 : SLIDE);
    return () => clearTimeout(timer);
  }, [call, isShown, progress]);

  // The call screen has buttons of its own.
  if (!isInSight || state.isOnScreen) return null;
  return (
    <TopLayer isOverWindow={hasWindow} onDismiss={() => {}}>
      {hasWindow && <View style={styles.backdrop} />}
      <Animated.View style={sliding}>
        <Bar call={call} isWaiting={state.phase === 'ASKING'} />
      </Animated.View>
    </TopLayer>
  );
}

function open(call: CallSession) {
  call.show();
  // Not `navigate`: the screen of the last call may not have left yet.
  NavigationService.push('Call');
}

function Bar({ call, isWaiting }: { call: CallSession; isWaiting: boolean }) {
  const { getDico } = useDictionary();
  const { top } = useSafeAreaInsets();
  const { width } = useScreenSize();
  const { name, photo } = call.partner;
  const side = useSelector(selectIsMan) ? WOMAN : MAN;

  function answer() {
    if (call.getState().phase !== 'INCOMING') return;
    open(call);
    call.answer();
  }

  return (
    <View role="alert" style={[styles.bar, { width, paddingTop: top + 16 }]} testID="incoming-call">
      <Avatar borderRadius={8} entity={side} size={40} thumbnail={photo} />
      <TextRenderer
        boldTextProps={{ ...TEXT, fontFamily: STYLES.FONT_WORKSANS_SB }}
        regularTextProps={TEXT}
        style={styles.text}
      >
        {getDico('someone_calling_bold', { name })}
      </TextRenderer>
      {isWaiting ? (
        <Span color={STYLES.GREEN_500}>{getDico('waiting')}...</Span>
      ) : (
        <Row style={styles.buttons}>
          <HangUpButton onPress={call.hangUp} size={48} />
          <AnswerButton onPress={answer} size={48} />
        </Row>
      )}
    </View>
  );
}

const TEXT = { size: 14, lineHeight: 20, fontFamily: STYLES.FONT_WORKSANS_M };

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  bar: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
  },
  text: { flex: 1 },
  buttons: { gap: 12 },
});
