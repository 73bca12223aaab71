/*
 * Shows three bundled example photos in a row, and holds the sentence that both advice panels
 * print with them.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { SPACING } from '@/app/theme';

/**
 * Each path is a literal because the bundler resolves `require` at build time. The list is fixed,
 * so the index will do as key.
 */
const EXAMPLES = [
  require('../../../../../assets/images/man-pic-example-1.jpg'),
  require('../../../../../assets/images/man-pic-example-2.jpg'),
  require('../../../../../assets/images/man-pic-example-3.jpg'),
];

/** The sentence that goes with them. */
export const PHOTO_ADVICE = [
  'percen_single_meet_less_than_x_days_use_these_photos',
  { percen: 84, days: 7 },
] as const;

/**
 * Hidden from screen readers, since the pictures only illustrate the sentence.
 */
export const ExamplePhotos = ({ size = 72 }) => (
  <View aria-hidden style={styles.row}>
    {EXAMPLES.map((source, i) => (
      <Image key={i} alt="" source={source} style={[styles.photo, { width: size, height: size }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.SPACE_8 },
  photo: { borderRadius: SPACING.SPACE_8 },
});
