/*
 * Shows a sheet that tells the member about the one second chance remaining. It doesn't check the
 * count: the parent decides when it is visible, and the text is always filled in with 1. The cross
 * and the button both end in the parent's onDismiss, so closing it either way has the same effect.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { BtnYellow } from '@/app/components/button-shells';
import { Centered } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { Avatar } from '@/app/components/portraits/Avatar';
import { BtnText, PrimaryText } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

/** Warns that only one second chance is left. */
export function LastBackProfile(sheet: { visible: boolean; onDismiss: () => void }) {
  const { getDico } = useDictionary();
  // Picks the avatar's entity: 2 for a man, 1 for anybody else.
  const isMan = useSelector(selectIsMan);
  // The sentence comes back in three parts, so that the middle one, the number, can be set in bold
  // gold inside the same paragraph. A translation has to keep that marked part, or there is
  // nothing to emphasise.
  const [before, count, after] = splitTitleBold(
    getDico('description_1_back_button', { number: 1 }),
  );
  return (
    <BottomModal {...sheet} showClose>
      <View style={styles.content} testID="last-second-chance">
        <View>
          <Avatar borderRadius={24} entity={isMan ? 2 : 1} isHijab size={98} />
          <Centered style={styles.badge}>
            <Glyph color={LIGHT_COLORS.WHITE} name="arrow-u-left-top" size={24} />
          </Centered>
        </View>
        <PrimaryText accessibilityRole="header" fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={24}>
          {getDico('title_1_back_button')}
        </PrimaryText>
        <PrimaryText textAlign="center">
          {before}
          <PrimaryText color={STYLES.GOLD_500} fontFamily={STYLES.FONT_WORKSANS_B}>
            {count}
          </PrimaryText>
          {after}
        </PrimaryText>
        <BtnYellow onPress={sheet.onDismiss} style={styles.button}>
          <BtnText color={LIGHT_COLORS.NEUTRAL_BLUE_900} textTransform="capitalize">
            {getDico('continue')}
          </BtnText>
        </BtnYellow>
      </View>
    </BottomModal>
  );
}

/**
 * The badge is taken out of the layout and hangs over the avatar's lower right corner, 16 points
 * beyond its side and 4 below it, so it doesn't push the title down. Its radius is half its size
 * of 40.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.SPACE_16 },
  badge: {
    position: 'absolute',
    right: -16,
    bottom: -4,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: LIGHT_COLORS.GOLD_400,
  },
  button: {
    alignSelf: 'stretch',
    marginVertical: SPACING.SPACE_16,
    backgroundColor: LIGHT_COLORS.GOLD_300,
  },
});
