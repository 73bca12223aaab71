import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isNarrowScreen, widthPercentageToDP } from '@/app/helpers/screen';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { FaceData } from '@/app/hooks/use-face-pixelation';
import { usePictureRetry } from '@/app/hooks/use-picture-retry';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../text';
import { LoadingMaterialIndicator } from '../waiting/LoadingMaterialIndicator';
import { PixelatedFaceOverlay } from './PixelatedFaceOverlay';
import { PlusDisc } from './PlusDisc';

interface PictureItemProps {
  onPress: () => void;
  /** 0 is the main photo. */
  index: number;
  /** Without it the tile is empty. */
  thumbnail?: string;
  /** The confidential mode is on. */
  isBlur?: boolean;
  faceData?: FaceData;
  /** The server pixelates this member's photos; `thumbBlurred` is its copy. */
  useServerBlur?: boolean;
  thumbBlurred?: string | null;
  /** It waits for moderation, so the server's copy isn't ready. */
  isPendingPhoto?: boolean;
  /** As wide as its cell of the grid. */
  isFlexStyle?: boolean;
  customWrapStyle?: StyleProp<ViewStyle>;
  /** Of the picture's frame, such as another shape. */
  customStyleImage?: StyleProp<ViewStyle>;
}

/** The main photo's label rises so far above its tile. */
export const MAIN_LABEL_HEIGHT = 26;

/** One tile of a member's own photos. */
export function PictureItem(props: PictureItemProps) {
  const { onPress, index, thumbnail, isFlexStyle, customWrapStyle, customStyleImage } = props;
  const { getDico } = useDictionary();
  const isMain = index === 0 && Boolean(thumbnail);
  const label = capitalize(
    getDico(isMain ? 'profile_picture' : thumbnail ? 'edit_photo' : 'upload'),
  );
  return (
    <View style={[isFlexStyle ? styles.flexible : styles.fixed, customWrapStyle]}>
      {isMain && (
        <View aria-hidden style={styles.mainFrame}>
          <PrimaryText color={LIGHT_COLORS.WHITE} numberOfLines={1} style={styles.mainLabel}>
            {label}
          </PrimaryText>
        </View>
      )}
      <Touchable
        accessibilityLabel={isMain ? label : `${label}, ${index + 1}`}
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.tile, !thumbnail && styles.empty, customStyleImage]}
        testID={`photo-tile-${index}`}
      >
        {thumbnail ? (
          <OwnPicture {...props} />
        ) : (
          <>
            <PlusDisc />
            <PrimaryText style={styles.label}>{label}</PrimaryText>
          </>
        )}
        {isMain && <View style={styles.innerBorder} />}
      </Touchable>
    </View>
  );
}

/** Fills its parent; in the confidential mode with the faces hidden. */
export function OwnPicture({
  thumbnail,
  isBlur,
  faceData,
  useServerBlur,
  thumbBlurred,
  isPendingPhoto,
  veil = 0.4,
}: Omit<PictureItemProps, 'index' | 'onPress'> & { veil?: number }) {
  const { attempt, onError } = usePictureRetry();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const serverCopy = isBlur && useServerBlur && !isPendingPhoto && thumbBlurred;
  const own = isBlur && !serverCopy ? faceData : undefined;
  return (
    <View
      // A screen that lies under another one measures nothing.
      onLayout={({ nativeEvent: { layout } }) => layout.width && layout.height && setSize(layout)}
      style={StyleSheet.absoluteFill}
    >
      <Image
        accessibilityLabel=""
        contentFit="cover"
        key={attempt}
        onError={onError}
        source={serverCopy || thumbnail}
        style={StyleSheet.absoluteFill}
      />
      {own && <PixelatedFaceOverlay {...own} containerHeight={height} containerWidth={width} />}
      {own?.status === 'processing' && (
        <View style={[styles.veil, { backgroundColor: `rgba(0,0,0,${veil})` }]} testID="photo-veil">
          <LoadingMaterialIndicator color={LIGHT_COLORS.WHITE} size={20} />
        </View>
      )}
    </View>
  );
}

const RADIUS = 16;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  fixed: { width: widthPercentageToDP(27), marginHorizontal: SPACING.SPACE_8 },
  flexible: { flex: 1 },
  tile: { ...centred, aspectRatio: 1, borderRadius: RADIUS, overflow: 'hidden' },
  empty: {
    gap: SPACING.SPACE_8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: STYLES.GREEN_300,
    backgroundColor: STYLES.GREEN_050,
  },
  label: { fontSize: 12, textAlign: 'center', fontFamily: STYLES.FONT_WORKSANS_SB },
  mainLabel: {
    // As wide as a small phone's tile in some languages.
    fontSize: isNarrowScreen ? 10.5 : 12,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
  mainFrame: {
    position: 'absolute',
    top: -MAIN_LABEL_HEIGHT,
    right: -3,
    bottom: -3,
    left: -3,
    paddingTop: 6,
    borderRadius: RADIUS + 3,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  innerBorder: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderRadius: RADIUS,
    borderColor: LIGHT_COLORS.WHITE,
  },
  veil: { ...StyleSheet.absoluteFill, ...centred },
});
