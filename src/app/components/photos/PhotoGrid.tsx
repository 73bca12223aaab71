import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useFacePixelation } from '@/app/hooks/use-face-pixelation';
import { SPACING } from '@/app/theme';

import { MAIN_LABEL_HEIGHT, PictureItem } from './PictureItem';

export const SLOT_COUNT = 6;

interface PhotoGridProps {
  photos: { uri: string; thumb_blurred?: string }[];
  count?: number;
  isBlur: boolean;
  /** A photo that has a pixelated copy from the server shows that one. */
  useServerBlur?: boolean;
  onPress: (slot: number) => void;
  /** Square unless told otherwise. */
  tileStyle?: StyleProp<ViewStyle>;
}

export function PhotoGrid({
  photos,
  count = SLOT_COUNT,
  isBlur,
  useServerBlur,
  onPress,
  tileStyle,
}: PhotoGridProps) {
  const { faceDataMap } = useFacePixelation(photos, isBlur, useServerBlur);
  return (
    <View style={styles.grid}>
      {Array.from({ length: count }, (_, slot) => (
        <View key={slot} style={styles.cell}>
          <PictureItem
            customStyleImage={tileStyle}
            faceData={faceDataMap[photos[slot]?.uri]}
            index={slot}
            isBlur={isBlur}
            isFlexStyle
            onPress={() => onPress(slot)}
            thumbBlurred={photos[slot]?.thumb_blurred}
            thumbnail={photos[slot]?.uri}
            useServerBlur={useServerBlur}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: SPACING.SPACE_16,
    marginTop: MAIN_LABEL_HEIGHT,
    marginHorizontal: -7,
  },
  cell: { flexDirection: 'row', width: '33.33%', paddingHorizontal: 7 },
});
