/*
 * Shows a gold sheet after a super invitation with the number of them that remain, read live from
 * the store. The wording depends on whether the member is a woman, the layout on the number: some
 * left means a white box around the count, none left means no box and a button to buy more. The
 * parent owns the visibility; the cross and the buy button both go through its onDismiss.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';

import {
  selectIsWoman,
  showBuySuperInvitationModal,
  toNumber,
  type ApplicationState,
} from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { RoundBtn } from '@/app/components/button-shells';
import { IconInCircleBox } from '@/app/components/containers';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { useAfterWindow } from '@/app/components/modals/windows';
import { BtnText, PrimaryText } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconStarSuperInvitation } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

// The gold is the same in both themes, and so is all that lies on it.
const { GOLD_200, GOLD_400, NEUTRAL_BLUE_900: INK, WHITE } = LIGHT_COLORS;

/** Confirms a super invitation and tells how many are left; with none, offers more. */
export function NumberOfSuperInvitation(sheet: { visible: boolean; onDismiss: () => void }) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const afterWindow = useAfterWindow();
  const { bottom } = useSafeAreaInsets();
  const isWoman = useSelector(selectIsWoman);
  // Converted before it is compared, because the checks below are strict: number !== 0 would hold
  // for a count that came as the text '0'.
  const number = useSelector(({ monprofil }: ApplicationState) =>
    toNumber(monprofil.monprofil.superInvitationRemain),
  );
  // Splits the sentence around its number, so that the count can be printed larger than the words
  // on either side.
  const [before, count, after] = splitTitleBold(
    getDico(isWoman ? 'des_9_super_invitation' : 'des_2_super_invitation', { number }),
  );

  // The sheet is dismissed first, and the offer is handed to afterWindow rather than dispatched at
  // once, so that one window makes way before the next opens. Swapping or merging the two steps
  // would have both up together.
  function onPressBuy() {
    sheet.onDismiss();
    afterWindow(() => dispatch(showBuySuperInvitationModal()));
  }

  // With onlyChildren the panel supplies its own cross, background and round corners. Its bottom
  // padding is set inline because the safe area is known only at run time: an inset of 34 adds 34
  // to SPACE_32, and paddingBottom wins over the general padding of the style. As for the count, 3
  // gives the box without a button, and 0 the button without a box.
  return (
    <BottomModal {...sheet} onlyChildren>
      <LinearGradient
        colors={[GOLD_200, GOLD_400]}
        style={[styles.panel, { paddingBottom: bottom + SPACING.SPACE_32 }]}
        testID="super-invitations-left"
      >
        <Back
          color={INK}
          iconName="close"
          onPress={sheet.onDismiss}
          size={20}
          style={styles.close}
        />
        <IconInCircleBox color={WHITE} size={76}>
          <IconStarSuperInvitation height={42} width={42} />
        </IconInCircleBox>
        <PrimaryText accessibilityRole="header" style={[styles.text, styles.title]}>
          {getDico(isWoman ? 'title_5_super_invitation' : 'title_1_super_invitation')}
        </PrimaryText>
        <PrimaryText style={styles.text}>{getDico('title_2_super_invitation')}</PrimaryText>
        <View style={[styles.count, number !== 0 && styles.boxed]}>
          <PrimaryText size={14} style={styles.text}>
            {getDico('des_1_super_invitation')}
          </PrimaryText>
          <PrimaryText size={18} style={styles.text}>
            {before}
            <PrimaryText color={INK} fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={34}>
              {count}
            </PrimaryText>
            {after}
          </PrimaryText>
        </View>
        {number <= 0 && (
          <RoundBtn backgroundColor={WHITE} onPress={onPressBuy} style={styles.buy}>
            <BtnText color={INK} textTransform="uppercase">
              {getDico('des_3_super_invitation')}
            </BtnText>
          </RoundBtn>
        )}
      </LinearGradient>
    </BottomModal>
  );
}

/**
 * Text and title are used together, the title adding only size and font to the shared colour and
 * alignment. The count keeps its padding without the box, so its text has the same inset either
 * way; boxed adds just the white ground and some room above.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_24,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
  },
  close: { alignSelf: 'flex-end' },
  text: { textAlign: 'center', color: INK },
  title: { fontSize: 24, fontFamily: STYLES.FONT_RECIFEDISPLAY_B },
  count: { alignSelf: 'stretch', gap: 4, padding: SPACING.SPACE_16, borderRadius: 16 },
  boxed: { marginTop: SPACING.SPACE_12, backgroundColor: WHITE },
  buy: { alignSelf: 'stretch' },
});
