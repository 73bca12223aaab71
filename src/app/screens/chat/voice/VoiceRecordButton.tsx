import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { Glyph } from '@/app/components/Glyph';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconMicFill } from '@/app/icons/calls';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import type { VoiceRecorder } from './use-voice-recorder';

interface VoiceRecordButtonProps {
  gestures: VoiceRecorder['gestures'];
  isRecordingVoice: boolean;
  disabled: boolean;
  /** While a warning shows, the button takes no touch. */
  warning: boolean;
}

const HOLD = 1000;

/** Held, it records; from there the finger slides up to lock, or left to cancel. */
export function VoiceRecordButton(props: VoiceRecordButtonProps) {
  const { gestures, isRecordingVoice, disabled, warning } = props;
  const { getDico } = useDictionary();
  const isEnabled = !disabled && !warning;

  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(isEnabled)
    .hitSlop(10)
    .activateAfterLongPress(HOLD)
    .onStart(gestures.onHold)
    .onUpdate(({ translationY }) => gestures.onSlide(translationY))
    .onEnd(({ translationX }, isReleased) =>
      gestures.onRelease(isReleased ? translationX : undefined),
    );
  const tap = Gesture.Tap()
    .runOnJS(true)
    .enabled(isEnabled)
    .maxDuration(HOLD)
    .onStart(gestures.onTap);

  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
      <View
        accessibilityLabel={getDico('voice_message')}
        accessible
        aria-disabled={disabled}
        role="button"
        style={[styles.button, disabled && styles.disabled]}
        testID="record-btn"
      >
        <IconMicFill color={disabled ? STYLES.NEUTRAL_BLUE_400 : STYLES.NEUTRAL_BLUE_900} />
        {isRecordingVoice && (
          <View style={styles.lock}>
            <Glyph color={LIGHT_COLORS.WHITE} name="lock" size={22} />
            <Glyph color={LIGHT_COLORS.WHITE} name="microphone" size={24} />
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.SAPPHIRE_200,
  },
  disabled: { backgroundColor: STYLES.NEUTRAL_BLUE_050 },
  lock: {
    position: 'absolute',
    bottom: 0,
    width: 48,
    gap: 28,
    paddingVertical: 12,
    borderRadius: 24,
    alignItems: 'center',
    backgroundColor: LIGHT_COLORS.GREEN_400,
    pointerEvents: 'none',
  },
});
