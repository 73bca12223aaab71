/*
 * Two ready-made dialogs that explain a feature, each a fixed set of texts and an icon in the same
 * informing shell. The caller supplies only `visible` and `onDismiss`, which are passed straight
 * on. Titles and paragraphs are translated here, while the button's text is handed over as the key
 * `got_it`.
 */
import { StyleSheet } from 'react-native';

import { br2nl } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSearchLove } from '@/app/icons/illustrations/benefits';
import { IconStarSuper } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

import { PrimaryText, Span } from '../../text';
import { CenterInfoModal } from '../shells/CenterInfoModal';

interface ExplanationProps {
  visible: boolean;
  onDismiss: () => void;
}

/**
 * Dictionary keys of the paragraphs, in the order shown. They serve as React keys too, so each may
 * stand here once.
 */
const SUPER_INVITATION = [
  'description_super_invitation_2_on_tab_chat',
  'description_super_invitation_3_on_tab_chat',
];

/**
 * The first of the three description texts is the title, and the other two follow as paragraphs,
 * spaced by the gap in `paragraphs`.
 */
export function SuperInvitationInfo(dialog: ExplanationProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...dialog}
      btnStyle={styles.gold}
      btnText="got_it"
      btnTextStyle={styles.onGold}
      contentContainerStyle={styles.paragraphs}
      // A little higher than its canvas, below which the disc reaches.
      icon={<IconStarSuper height={110} iconOnChatAndInvitation width={150} />}
      title={getDico('description_super_invitation_1_on_tab_chat')}
    >
      {SUPER_INVITATION.map((key) => (
        <Span key={key} textAlign="center">
          {br2nl(getDico(key))}
        </Span>
      ))}
    </CenterInfoModal>
  );
}

/**
 * Its title is larger than the shell's own and set in the display font, through `displayed`.
 */
export function AdvancedSearchInfo(dialog: ExplanationProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...dialog}
      btnText="got_it"
      icon={<IconSearchLove />}
      title={getDico('advanced_search')}
      titleStyle={styles.displayed}
    >
      <PrimaryText lineHeight={22} textAlign="center">
        {getDico('advanced_search_description')}
      </PrimaryText>
    </CenterInfoModal>
  );
}

/**
 * The gold and the ink on it both come from `LIGHT_COLORS`. Change them as a pair: an ink from
 * another palette may not be readable on this ground.
 */
const styles = StyleSheet.create({
  displayed: { fontSize: 24, lineHeight: 32, fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  paragraphs: { gap: SPACING.SPACE_12 },
  gold: { backgroundColor: LIGHT_COLORS.GOLD_500, borderColor: LIGHT_COLORS.GOLD_500 },
  onGold: { color: LIGHT_COLORS.NEUTRAL_BLUE_900 },
});
