/*
 * Takes the written part of a report. The text itself belongs to the owner and comes back in
 * through description, while this step counts it, checks its length on submit and shows what is
 * wrong. Only a text within the limits reaches onSubmit, which carries no text because the owner
 * already has it. Turning to the help leaves the report through onLeave.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@dmrdev/valtry';
import { BtnGreen, inkOnBtnGreen } from '@/app/components/button-shells';
import { RowSpace } from '@/app/components/containers';
import { TextInput } from '@/app/components/fields/TextInput';
import { KeyboardAware } from '@/app/components/frames/KeyboardAware';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { IconHelpModal } from '@/app/components/modals/IconHelpModal';
import { BtnTextWhite, Name, Span } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { countSigns } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useUnfinished } from '@/app/hooks/use-unfinished';
import { SPACING, STYLES } from '@/app/theme';

import { ReportSign } from './ReportSign';

interface DescriptionStepProps {
  /** The member who is reported. */
  about?: Id;
  description: string;
  /**
   * Disables the submit button while a report is under way, so that it can't be sent twice by
   * pressing again.
   */
  isSending: boolean;
  onChange: (text: string) => void;
  onBack: () => void;
  /** The member has turned to the help instead. */
  onLeave: () => void;
  onSubmit: () => void;
}

/**
 * Counted in signs after trimming. The object is also handed to the dictionary, which fills min
 * and max into the texts, so its keys must match the names used there.
 */
const LENGTH = { min: 50, max: 500 };

/**
 * Gives the dictionary key of the complaint, or an empty string if the length is fine. Both limits
 * are allowed: 49 is too short, 50 and 500 pass, 501 is too long.
 */
function checkLength(length: number) {
  if (length < LENGTH.min) return 'characters_min';
  return length > LENGTH.max ? 'characters_max' : '';
}

export function DescriptionStep(props: DescriptionStepProps) {
  const { about, description, isSending, onChange, onBack, onLeave, onSubmit } = props;
  const { getDico } = useDictionary();
  // The key contains the member's id, so that unfinished reports about different members are kept
  // apart. The hook gets onChange as well, which lets it put a text back into the owner's state.
  useUnfinished(`report ${about}`, description, onChange);
  // Holds a dictionary key, not a finished text. It changes only on submit, so a complaint stays
  // while the member goes on typing, and is hidden while the field is empty.
  const [error, setError] = useState('');
  // Blanks at either end don't count: a text of spaces alone has length 0 and leaves the button
  // disabled. A text that is merely too short can be submitted, which is how the member gets to
  // see the complaint. The counter below measures against the minimum, so 12 signs read 12/50.
  const length = countSigns(description.trim());
  // Its texts spell out one brand's name.
  const wish = getDico('wish_your_meeting_on_app_in_best_condition').replace(
    'Vindara',
    getAppname(),
  );

  // The result is stored even when it is empty, as that clears the complaint of an earlier try.
  // The check uses the local value, because the new state is visible only in the next render.
  function submit() {
    const found = checkLength(length);
    setError(found);
    if (!found) onSubmit();
  }

  return (
    <>
      <DefaultHeader
        onBackPress={onBack}
        right={
          <IconHelpModal onPress={onLeave} onOpenHelpLink={onLeave} styleButton={styles.help} />
        }
        title={getDico('report_abuse_title')}
      />
      <KeyboardAware isKeyboardAware>
        <View style={styles.box}>
          <View style={styles.head}>
            <ReportSign />
            <Name style={styles.centred}>{getDico('meansures_from_warning_to_delete_acount')}</Name>
            <Span color={STYLES.NEUTRAL_BLUE_700} lineHeight={20} textAlign="center">
              {wish}
            </Span>
          </View>
          {error !== '' && length > 0 && (
            <Span accessibilityRole="alert" color={STYLES.CRIMSON_500}>
              {getDico(error, LENGTH)}
            </Span>
          )}
          <TextInput
            activeBorderlineColor={STYLES.GREEN_500}
            containerStyle={styles.frame}
            multiline
            onChangeText={onChange}
            placeholder={getDico('thank_you_report_detail')}
            placeholderTextColor={STYLES.NEUTRAL_BLUE_400}
            style={styles.input}
            testID="textarea"
            value={description}
          />
          <RowSpace>
            <Span style={styles.hint}>{getDico('presentation_min_max_character', LENGTH)}</Span>
            <Span style={styles.hint}>{`${length}/${LENGTH.min}`}</Span>
          </RowSpace>
          <BtnGreen disabled={!length || isSending} onPress={submit} testID="submit-report">
            <BtnTextWhite color={inkOnBtnGreen(!length || isSending)}>
              {getDico('submit')}
            </BtnTextWhite>
          </BtnGreen>
        </View>
      </KeyboardAware>
    </>
  );
}

/**
 * Android centres the text of a tall field vertically, so textAlignVertical keeps the first line
 * at the top of the 158 points.
 */
const styles = StyleSheet.create({
  help: { width: 20, height: 20 },
  box: {
    gap: SPACING.SPACE_12,
    margin: SPACING.SPACE_16,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
  head: { alignItems: 'center', gap: SPACING.SPACE_12 },
  centred: { textAlign: 'center' },
  frame: { borderRadius: SPACING.SPACE_16 },
  input: { minHeight: 158, textAlignVertical: 'top', fontFamily: STYLES.FONT_WORKSANS_R },
  hint: { fontSize: 12, color: STYLES.NEUTRAL_BLUE_600 },
});
