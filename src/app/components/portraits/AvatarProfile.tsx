import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useSelector } from 'react-redux';

import { getBlurredImageUri, type ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePictureRetry } from '@/app/hooks/use-picture-retry';
import { IconProfileCamera } from '@/app/icons/photos';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { StyledText } from '../text';
import { getPortrait } from './portraits';

interface Member {
  entity?: number | null;
  isHijab?: boolean;
  photoPrivate?: boolean;
  photoPrivatePixelBlur?: boolean;
}

interface MainPhoto {
  thumbnail?: string | null;
  thumb_blurred?: string | null;
  state?: string;
}

interface AvatarProfileProps {
  profile?: Member | null;
  mainPhoto?: MainPhoto | null;
  isMyProfil?: boolean;
  /** From 0 to 100. */
  progress?: number;
  /** A narrower rim around the photo. */
  isFullImage?: boolean;
  onPressIconCamera?: () => void;
  isHiddenCameraIcon?: boolean;
  isHiddenPercentage?: boolean;
  colorPercentage?: string;
}

/** The main photo in a ring that tells how complete the profile is. */
export function AvatarProfile({
  profile,
  mainPhoto,
  isMyProfil,
  progress = 0,
  isFullImage,
  onPressIconCamera,
  isHiddenCameraIcon,
  isHiddenPercentage,
  colorPercentage,
}: AvatarProfileProps) {
  const { getDico } = useDictionary();
  const { attempt, onError } = usePictureRetry();
  const blurVersion = useSelector((state: ApplicationState) => state.sharedInfo.blurVersion);
  const isHidden = isMyProfil && profile?.photoPrivate && mainPhoto?.thumb_blurred;
  const uri = isHidden
    ? getBlurredImageUri(
        mainPhoto.thumb_blurred,
        profile.photoPrivatePixelBlur,
        mainPhoto.state === 'DEFAULT' ? 'pending' : blurVersion,
      )
    : mainPhoto?.thumbnail;
  return (
    <View style={styles.column}>
      <View style={styles.ring}>
        <Ring colour={colorPercentage || STYLES.GREEN_400} progress={progress} />
        <Touchable
          accessibilityLabel={getDico('edit_my_photo')}
          disabled={!onPressIconCamera}
          onPress={onPressIconCamera}
          style={[styles.photoBox, { padding: isFullImage ? 6 : 8 }]}
          testID="btn-camera-profile"
        >
          <Image
            accessibilityLabel=""
            contentFit="cover"
            key={attempt}
            onError={onError}
            source={uri ? { uri } : getPortrait(profile?.entity, profile?.isHijab).source}
            style={styles.photo}
          />
          {!isHiddenCameraIcon && (
            <View style={styles.camera}>
              <IconProfileCamera width="100%" height="100%" />
            </View>
          )}
        </Touchable>
      </View>
      {!isHiddenPercentage && (
        <View style={styles.pill}>
          <StyledText size={14} lineHeight={20} fontWeight="600">
            {getDico('percentage_complete', { percentage: progress })}
          </StyledText>
        </View>
      )}
    </View>
  );
}

const SIZE = 160;
const LENGTH = 154 * Math.PI;

function Ring({ colour, progress }: { colour: string; progress: number }) {
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: 77, fill: 'none', strokeWidth: 6 };
  return (
    <Svg aria-hidden width={SIZE} height={SIZE}>
      <Circle {...circle} stroke={STYLES.GREEN_050} />
      {progress > 0 && (
        <Circle
          {...circle}
          stroke={colour}
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={(LENGTH * (100 - progress)) / 100}
          strokeLinecap="round"
          transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
        />
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  ring: { width: SIZE, height: SIZE },
  photoBox: { position: 'absolute', width: SIZE, height: SIZE },
  photo: { flex: 1, borderRadius: 80 },
  camera: {
    position: 'absolute',
    top: 9,
    right: 4,
    width: SPACING.SPACE_32,
    height: SPACING.SPACE_32,
    padding: 6,
    borderRadius: 1000,
    backgroundColor: STYLES.WHITE,
  },
  pill: {
    marginTop: -SPACING.SPACE_18,
    paddingVertical: 2,
    paddingHorizontal: SPACING.SPACE_8,
    borderRadius: 1000,
    backgroundColor: STYLES.GREEN_400,
  },
});
