import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

/** Android's own feedback keeps still where the member has turned it off; the other one doesn't. */
const tap = () =>
  Platform.OS === 'android'
    ? Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Virtual_Key)
    : Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light);

/** A light tap in the hand; a device that can't do it stays still. */
export function vibrateSwitch() {
  tap().catch(() => {});
}
