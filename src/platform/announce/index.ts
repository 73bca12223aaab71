import { AccessibilityInfo } from 'react-native';

/** A screen reader says it after what it is saying now. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
