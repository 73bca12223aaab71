/*
 * Edits the answer to one question. The text lives here and is measured against LONGEST_ANSWER,
 * while saving belongs to the parent: onSave resolves to whether the server took the text, and
 * save decides by that what happens next. The member may leave while the request is still running,
 * so the outcome is weighed against whether the screen is still mounted.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { TextArea } from '@/app/components/fields/TextArea';
import { PrimaryText } from '@/app/components/text';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { countSigns, splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useUnfinished } from '@/app/hooks/use-unfinished';
import { SPACING, STYLES } from '@/app/theme';

import { InlineLink } from '../rows/InlineLink';
import { LONGEST_ANSWER } from './answer-rules';
import { ProhibitedContentModal } from './ProhibitedContentModal';

interface AnswerScreenProps {
  sentence: string;
  /** What the member answered before. */
  answer?: string;
  isSaving: boolean;
  /** Gives whether the server has taken it. */
  onSave: (content: string) => Promise<boolean>;
  onSaved: () => void;
  onDismiss: () => void;
}

/**
 * Shared by the hint and the link inside it, so that both read as one sentence.
 */
const SMALL = { size: 12, color: STYLES.NEUTRAL_BLUE_600 };

export function AnswerScreen({ sentence, answer = '', onDismiss, ...exits }: AnswerScreenProps) {
  const { getDico } = useDictionary();
  const [text, setText] = useState(answer);
  const [areRulesShown, setAreRulesShown] = useState(false);
  const isMounted = useIsMounted();
  // Kept under the question's sentence, so unfinished texts of different questions do not mix. A
  // text equal to the former answer is passed as undefined: there is nothing unfinished about it.
  const keep = useUnfinished(`answer ${sentence}`, text === answer ? undefined : text, setText);
  const length = countSigns(text);
  // Strictly greater, so an answer of exactly LONGEST_ANSWER signs can still be saved. The text is
  // counted as typed, with the spaces that save trims off. Nothing is cut: a longer text stays in
  // the field, with a complaint and a disabled button.
  const isTooLong = length > LONGEST_ANSWER;

  // Refused after the member has left, the text is kept, or it would be lost with the screen;
  // refused while still here, it simply stays in the field. Taken while still here, onSaved closes
  // the editor. Taken after leaving, nothing is called, since ProfileAnswer's close would shut
  // whatever window has been opened in the meantime.
  async function save() {
    const isTaken = await exits.onSave(text.trim());
    if (!isTaken && !isMounted()) keep();
    if (isTaken && isMounted()) exits.onSaved();
  }

  // The translated sentence comes in three parts, and the middle one becomes the link that opens
  // the rules.
  const [lead, link, rest] = splitTitleBold(getDico('consult_the_list_prohibited_content'));
  return (
    <EditorStep
      buttons={[
        {
          type: 'primary',
          title: 'save',
          disabled: !text.trim() || isTooLong,
          loading: exits.isSaving,
          onPress: save,
        },
      ]}
      enableScrollViewBody
      onBack={onDismiss}
      styleTitle={styles.sentence}
      styleWrapTitle={styles.titles}
      title={sentence}
      titleScreen={getDico('description_edit_72_my_profile')}
    >
      <TextArea
        complaint={isTooLong ? getDico('your_answer_is_too_long_shorten_it_to_continue') : ''}
        count={`${length}/${LONGEST_ANSWER}`}
        hint={
          <PrimaryText {...SMALL} lineHeight={17}>
            {getDico('your_response_must_be_between_characters_follow_guidelines', {
              number1: 1,
              number2: LONGEST_ANSWER,
            })}
            {lead}
            <InlineLink {...SMALL} onPress={() => setAreRulesShown(true)}>
              {link}
            </InlineLink>
            {rest}
          </PrimaryText>
        }
        lowest={heightPercentageToDP(18)}
        onChangeText={setText}
        placeholder={getDico('write_your_answer_here')}
        testID="input-answer"
        value={text}
      />
      <ProhibitedContentModal onDismiss={() => setAreRulesShown(false)} visible={areRulesShown} />
    </EditorStep>
  );
}

const styles = StyleSheet.create({
  titles: { marginTop: SPACING.SPACE_8, marginBottom: SPACING.SPACE_32 },
  sentence: { fontSize: 20, lineHeight: 26 },
});
