import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Centered, Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import {
  IconCallGuide,
  IconCallPendingGuide,
  IconCallWaiting,
  IconRecallAudio,
  IconRecallOneGuide,
  IconRecallSecondGuide,
  OneFinger,
} from '@/app/icons/calls';
import { LIGHT_STYLES, STYLES } from '@/app/theme';

const { NEUTRAL_BLUE_900: INK, GREEN_400: GREEN } = LIGHT_STYLES;

/** 0, 1, 2 and so on, round and round. */
function useStep(count: number, ms: number) {
  const [step, setStep] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setStep((last) => (last + 1) % count), ms);
    return () => clearInterval(timer);
  }, [count, ms]);
  return step;
}

/** To 1 and back again, without end. */
function useSwing(duration: number, rest = 0) {
  const swing = useSharedValue(0);
  useEffect(() => {
    const back = withDelay(rest, withTiming(0, { duration }));
    swing.set(withRepeat(withSequence(withTiming(1, { duration }), back), -1));
  }, [duration, rest, swing]);
  return swing;
}

export function AnimatedFirst() {
  const step = useStep(4, 3000);
  const swing = useSwing(1000, 1000);
  const tapping = useAnimatedStyle(() => ({
    transform: [{ translateX: -5 * swing.get() }, { translateY: -5 * swing.get() }],
  }));
  const Icon = step < 2 ? IconCallGuide : IconCallPendingGuide;
  return (
    <Centered style={styles.square}>
      <Icon color={step % 2 ? GREEN : INK} />
      <Animated.View style={[styles.finger, tapping]}>
        <OneFinger color={GREEN} />
      </Animated.View>
    </Centered>
  );
}

const RINGING = [IconCallGuide, IconRecallOneGuide, IconRecallSecondGuide, IconRecallOneGuide];

export function AnimatedSecond() {
  const Icon = RINGING[useStep(RINGING.length, 1000)];
  return (
    <Centered style={styles.square}>
      <Icon color={GREEN} />
    </Centered>
  );
}

export function AnimatedThird() {
  const { getDico } = useDictionary();
  const isOn = useStep(2, 2000) === 1;
  const swing = useSwing(2000);
  const rocking = useAnimatedStyle(() => ({ transform: [{ rotate: `${15 * swing.get()}deg` }] }));
  const Icon = isOn ? IconRecallAudio : IconCallWaiting;
  const ink = isOn ? LIGHT_STYLES.BLACK : INK;
  const [title, note] = (isOn ? [4, 5] : [7, 8]).map((number) =>
    getDico(`description_activate_deactivate_${number}_audio_call`),
  );
  return (
    <Row style={styles.box}>
      <Icon color={ink} />
      <View style={styles.texts}>
        <Span color={ink} fontFamily={STYLES.FONT_WORKSANS_B} lineHeight={32}>
          {title}
        </Span>
        <Span color={INK} fontFamily={STYLES.FONT_WORKSANS_I} lineHeight={16} size={10}>
          {note}
        </Span>
      </View>
      {/* A picture of the switch: a real one would take the focus. */}
      <View style={[styles.track, isOn && styles.on]}>
        <View style={styles.knob} />
        <Animated.View style={[styles.finger, styles.lower, rocking]}>
          <OneFinger color={INK} />
        </Animated.View>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  square: { width: 92, height: 92, borderRadius: 8, backgroundColor: LIGHT_STYLES.SAPPHIRE_050 },
  finger: { position: 'absolute', right: -15, bottom: -15 },
  // Clear of the switch.
  lower: { bottom: -26 },
  box: {
    alignSelf: 'stretch',
    gap: 12,
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: LIGHT_STYLES.GREEN_050,
    backgroundColor: 'rgba(248, 252, 250, 0.7)',
  },
  texts: { flex: 1 },
  track: { width: 40, borderRadius: 12, backgroundColor: LIGHT_STYLES.NEUTRAL_BLUE_200 },
  on: { alignItems: 'flex-end', backgroundColor: LIGHT_STYLES.GREEN_100 },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: GREEN },
});
