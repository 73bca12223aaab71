/*
 * Draws a fixed number of photo cells, three to a row, and fills them from the start of the list.
 * The face data is worked out once for the whole list and each cell picks its own by the photo's
 * address.
 */
import { StyleSheet, View } from 'react-native';

import { MAIN_LABEL_HEIGHT, PictureItem } from '@/app/components/photos/PictureItem';
import { useFacePixelation } from '@/app/hooks/use-face-pixelation';
import { SPACING } from '@/app/theme';

import { SLOT_COUNT } from './slots';

interface PhotoGridProps {
  /**
   * The index is the slot, so a list shorter than SLOT_COUNT leaves the last cells empty: their
   * address and face data are undefined.
   */
  photos: { uri: string }[];
  isBlur: boolean;
  onPress: (slot: number) => void;
}

export function PhotoGrid({ photos, isBlur, onPress }: PhotoGridProps) {
  const { faceDataMap } = useFacePixelation(photos, isBlur);
  return (
    <View style={styles.grid}>
      {Array.from({ length: SLOT_COUNT }, (_, slot) => (
        <View key={slot} style={styles.cell}>
          <PictureItem
            faceData={faceDataMap[photos[slot]?.uri]}
            index={slot}
            isBlur={isBlur}
            isFlexStyle
            onPress={() => onPress(slot)}
            thumbnail={photos[slot]?.uri}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Three cells of 33.33% stay just under the full width, so the third doesn't wrap. The padding of
 * 7 on both sides leaves 14 between neighbours.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: SPACING.SPACE_16,
    marginTop: MAIN_LABEL_HEIGHT,
    marginHorizontal: -SPACING.SPACE_18,
  },
  cell: { flexDirection: 'row', width: '33.33%', paddingHorizontal: 7 },
});
