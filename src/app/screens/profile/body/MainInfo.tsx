import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { EKindReact, type Picture } from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { ImageClip } from '@/app/components/member-photo/ImageClip';
import { StyledText } from '@/app/components/text';
import { Skeleton } from '@/app/components/waiting/Skeleton';
import { capitalize } from '@/app/helpers/text';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import type { Hearts } from '../contact/use-hearts';
import { getMainFrame, useFreeScreen } from './frames';
import { ReactionBox } from './ReactionBox';

interface MainInfoProps {
  name: string;
  /** Nothing is known of the member yet, not even the name. */
  isWaiting?: boolean;
  photo?: Picture;
  photoPrivate: boolean | undefined;
  isPreview?: boolean;
  hearts?: Hearts;
  /** What the photo gives up at its end, for what lies beneath the name. */
  cut?: number;
  imageStyle?: StyleProp<ViewStyle>;
}

/** The main photo, close to the face; without one, the first letter of the name. */
export function MainInfo(props: MainInfoProps) {
  const { name, isWaiting, photo, hearts, cut = 0, imageStyle, ...picture } = props;
  const frame = getMainFrame(useFreeScreen());
  const shown = { height: frame.displayHeight - cut };
  return (
    <View style={[styles.block, picture.isPreview && styles.inPreview, imageStyle]}>
      {photo?.crops ? (
        <>
          <View style={[styles.photo, shown]}>
            <ImageClip {...picture} {...frame} photo={photo} />
          </View>
          {hearts && (
            <ReactionBox
              {...hearts}
              dataReact={{ kindReact: EKindReact.photo, photo }}
              style={styles.heart}
            />
          )}
        </>
      ) : isWaiting ? (
        <Skeleton style={[styles.unknown, shown]} />
      ) : (
        <Centered aria-hidden style={[styles.letter, shown]}>
          <StyledText style={styles.initial}>{capitalize([...name][0])}</StyledText>
        </Centered>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 50, marginHorizontal: SPACING.SPACE_16 },
  inPreview: { marginTop: SPACING.SPACE_18 },
  photo: {
    borderRadius: SPACING.SPACE_16,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // Above the name, and above a bar on the bottom edge.
  heart: { position: 'absolute', right: SPACING.SPACE_16, bottom: 96 },
  unknown: { borderRadius: SPACING.SPACE_16 },
  letter: { borderRadius: SPACING.SPACE_16, backgroundColor: STYLES.GREEN_400 },
  initial: {
    fontSize: 200,
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
    color: LIGHT_COLORS.WHITE,
    opacity: 0.48,
  },
});
