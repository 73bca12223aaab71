/*
 * Shows the tutorial's portrait in a bordered card that clips whatever zoom and shift push
 * outside.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

const portrait = require('../../../../../assets/images/tutorial-reaction-profile-photo.jpg');

interface ProfilePhotoCardProps {
  width: number;
  height: number;
  zoom?: number;
  /** Shifts the photo down, after the zoom and no further than that has widened it. */
  focusOffsetY?: number;
}

export const ProfilePhotoCard = ({
  zoom = 1,
  focusOffsetY = 0,
  ...size
}: ProfilePhotoCardProps) => {
  // At zoom 1.3 and height 190 the photo gains 28.5 above and below, so the shift stops at 28;
  // further down, a bare strip would open at the top. At zoom 1 there is no room to shift.
  const translateY = Math.min(focusOffsetY, Math.floor(((zoom - 1) / 2) * size.height));
  return (
    <View style={[cardStyle, size]}>
      <View style={[styles.photo, { transform: [{ translateY }, { scale: zoom }] }]}>
        <Image accessibilityLabel="" contentFit="cover" source={portrait} style={styles.photo} />
      </View>
    </View>
  );
};

export const cardStyle = {
  overflow: 'hidden',
  borderWidth: 1,
  borderRadius: SPACING.SPACE_16,
  borderColor: STYLES.NEUTRAL_BLUE_200,
} as const;

const styles = StyleSheet.create({ photo: { flex: 1 } });
