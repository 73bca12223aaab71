/*
 * Shows one picture for a decision: keep it or drop it. The header carries both choices, the back
 * button calling `onDrop` and the text button `onKeep`, while the body shows a title, the rule
 * about faces and the picture itself. No state is held, so closing the preview is up to the
 * caller.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Back } from '@/app/components/Back';
import { LightStatusBar } from '@/app/components/CustomStatusBar';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { PrimaryText } from '@/app/components/text';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface FullscreenPhotoProps {
  /**
   * Goes to the image as its source; `contain` then fits the whole picture into the box without
   * cropping it.
   */
  uri: string;
  onKeep: () => void;
  /**
   * Going back means giving the picture up: the header has no way out that leaves the question
   * open.
   */
  onDrop: () => void;
}

/**
 * A dictionary key. In the translated text the first comma and the spaces after it become a comma
 * and a line break, so "a, b, c" is drawn as "a," above "b, c". Later commas are left alone.
 */
const RULE = 'your_face_must_be_clearly_visible_you_must_not_wear_sunglasses';

/** The picture that was just taken or chosen, whole, on a ground that is dark in both themes. */
export function FullscreenPhoto({ uri, onKeep, onDrop }: FullscreenPhotoProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.page} testID="photo-preview">
      <LightStatusBar />
      <DefaultHeader
        containerStyle={styles.header}
        left={<Back color={LIGHT_COLORS.WHITE} onPress={onDrop} testID="drop-photo" />}
        right={
          <Touchable hitSlop={14} onPress={onKeep} testID="keep-photo">
            <PrimaryText style={[styles.text, styles.keep]}>{getDico('to_safeguard')}</PrimaryText>
          </Touchable>
        }
      />
      <SafeAreaView edges={['bottom']} style={styles.body}>
        <PrimaryText accessibilityRole="header" aria-level={1} style={[styles.text, styles.title]}>
          {getDico('your_photos')}
        </PrimaryText>
        <PrimaryText lineHeight={20} size={14} style={styles.text}>
          {getDico(RULE).replace(/,\s*/, ',\n')}
        </PrimaryText>
        <Image
          accessibilityLabel={getDico('your_photos')}
          contentFit="contain"
          source={uri}
          style={styles.photo}
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The colours come from the light palette, so that the white text and the dark ground stay a pair.
 * The photo's height is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LIGHT_COLORS.NEUTRAL_BLUE_950 },
  header: { backgroundColor: LIGHT_COLORS.NEUTRAL_BLUE_900 },
  body: { flex: 1, gap: SPACING.SPACE_8, padding: SPACING.SPACE_24 },
  text: { textAlign: 'center', color: LIGHT_COLORS.WHITE },
  keep: { textTransform: 'capitalize', fontFamily: STYLES.FONT_WORKSANS_SB },
  title: { fontSize: 22, fontFamily: STYLES.FONT_RECIFEDISPLAY_B },
  photo: { height: heightPercentageToDP(58), marginVertical: SPACING.SPACE_16 },
});
