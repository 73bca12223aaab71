/*
 * Draws the tutorial's picture for writing: the photo card above a white strip in which a looping
 * animation plays. The strip's size serves both the view and the animation, so they stay equal.
 */
import { StyleSheet, View } from 'react-native';

import { LIGHT_COLORS, SPACING } from '@/app/theme';
import { Animation } from '@/platform/animation';

import message from '../../../../../assets/animations/tutorial-message.json';
import { ProfilePhotoCard } from './ProfilePhotoCard';
import { scaleFor } from './scale';

interface MessageDemoProps {
  screenWidth: number;
  /** The message is written anew whenever the member arrives. */
  isCurrent: boolean;
}

/** A message appears under a photo, word by word. */
export function MessageDemo({ screenWidth, isCurrent }: MessageDemoProps) {
  const scaled = scaleFor(screenWidth);
  // The tour reserves the height of 190 and 79, both scaled, plus a gap of 16, so these numbers
  // must change together with its own.
  const strip = { width: scaled(295), height: scaled(79) };
  return (
    <View style={styles.column}>
      <ProfilePhotoCard focusOffsetY={28} height={scaled(190)} width={strip.width} zoom={1.3} />
      <View style={[styles.strip, strip]}>
        {isCurrent && <Animation {...strip} document={message} loop />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING.SPACE_16 },
  strip: {
    overflow: 'hidden',
    borderRadius: SPACING.SPACE_16,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
});
