/*
 * Shows a question with the member's answer and, where a uuid is given, a menu for reporting it.
 * The menu button opens a sheet with a single option, and choosing it dispatches the report and
 * closes the sheet. The card keeps only the state of that sheet; the reaction element is built by
 * the caller and merely placed here.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { reportProfileContent, type Id, type ProfileAnswer } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { bioCard } from '@/app/components/fields/bio/ProfileBioDisplay';
import { Glyph } from '@/app/components/Glyph';
import { TopRoundBottomOptionsModal } from '@/app/components/modals/shells/TopRoundBottomOptionsModal';
import { PrimaryText, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { DotsButton } from './DotsButton';

interface ProfileAnswerCardProps {
  answer: ProfileAnswer;
  /** Whose answer it is, where it may be reported. */
  uuid?: Id;
  reactProfileComponent?: ReactNode;
}

export function ProfileAnswerCard({ answer, uuid, reactProfileComponent }: ProfileAnswerCardProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  // The sheet is built at the first tap: nearly all cards go without one.
  const [isSheetOpen, setIsSheetOpen] = useState<boolean>();

  // The sheet closes right after the dispatch, without waiting for an outcome. The uuid check
  // satisfies the optional type, since the menu that leads here isn't drawn when uuid is
  // undefined.
  function report() {
    if (uuid) dispatch(reportProfileContent(uuid, answer.question_id));
    setIsSheetOpen(false);
  }

  // The sheet has three states: undefined until the first tap, then true or false. After closing
  // it stays mounted with visible false, so the modal itself handles the closing and the next
  // opening.
  return (
    <View style={bioCard} testID="profile-answer">
      <Row alignItems="flex-start" style={styles.head}>
        <Span style={styles.question}>{answer.question_sentence}</Span>
        {uuid !== undefined && (
          <DotsButton
            hitSlop={20}
            onPress={() => setIsSheetOpen(true)}
            size={28}
            style={styles.menu}
            testID="answer-menu"
          />
        )}
      </Row>
      <PrimaryText style={styles.answer}>{answer.content}</PrimaryText>
      <View style={styles.heart}>{reactProfileComponent}</View>
      {isSheetOpen !== undefined && (
        <TopRoundBottomOptionsModal
          btnCancelTextStyle={styles.cancel}
          isFlexStartItemHasIcon
          onDismiss={() => setIsSheetOpen(false)}
          options={[
            {
              label: getDico('report_this_content'),
              iconComponent: <Glyph color={STYLES.NEUTRAL_BLUE_900} name="flag" size={20} />,
              onAction: report,
            },
          ]}
          visible={isSheetOpen}
        />
      )}
    </View>
  );
}

/**
 * The menu box is 32 high and moved up by 5, so its centre lies at 16 - 5 = 11, half of the
 * question's line height of 22. Changing one of these numbers means adjusting the others. With
 * flex 1 the question wraps beside the menu instead of pushing it out.
 */
const styles = StyleSheet.create({
  head: { gap: SPACING.SPACE_8 },
  question: { flex: 1, lineHeight: 22, color: STYLES.NEUTRAL_BLUE_700 },
  // Level with the first line of the question.
  menu: {
    marginTop: -5,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  answer: {
    marginVertical: SPACING.SPACE_16,
    fontSize: 20,
    lineHeight: 26,
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
  heart: { alignSelf: 'flex-end' },
  cancel: { color: STYLES.GREEN_400 },
});
