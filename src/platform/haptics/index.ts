import * as Haptics from 'expo-haptics';

/** A light tap in the hand; a device that can't do it stays still. */
export function vibrateLightly() {
  Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
}
