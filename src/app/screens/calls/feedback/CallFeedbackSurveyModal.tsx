import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Centered } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { TextInput } from '@/app/components/fields/TextInput';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBad } from '@/app/icons/emojis';
import { STYLES } from '@/app/theme';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { Touchable } from '@/platform/touchable';

import { StepHead } from './StepHead';

/** The server gets these keys, not their texts. */
const BAD_CALL_REASONS = ['reason_call_bad_1', 'reason_call_bad_2', 'reason_call_bad_3', 'other'];

export function CallFeedbackSurveyModal({ onSubmit }: { onSubmit: (experience: string) => void }) {
  const { getDico } = useDictionary();
  const [chosen, setChosen] = useState<string>();
  const [words, setWords] = useState('');
  const isOther = chosen === 'other';

  return (
    <>
      <KeyboardScroll bottomOffset={20} keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <StepHead
          face={<IconBad />}
          text={getDico('tell_us_what_when_wrong')}
          title={getDico('feedback_bad_title')}
        />
        <ChoiceGroup question={getDico('tell_us_what_when_wrong')}>
          {BAD_CALL_REASONS.map((reason, i) => {
            const isChosen = reason === chosen;
            return (
              <Touchable
                key={reason}
                aria-checked={isChosen}
                onPress={() => setChosen(reason)}
                role="radio"
                style={[styles.reason, isChosen && styles.chosen]}
                testID={String(i + 1)}
              >
                <Centered style={[styles.ring, isChosen && styles.chosenRing]}>
                  {isChosen && <View style={styles.dot} />}
                </Centered>
                <PrimaryText color={isChosen ? STYLES.SUCCESS_600 : undefined} style={styles.label}>
                  {getDico(reason)}
                  {reason === 'other' && ':'}
                </PrimaryText>
              </Touchable>
            );
          })}
        </ChoiceGroup>
        <TextInput
          accessibilityLabel={getDico('other')}
          containerStyle={[styles.box, !isOther && styles.dimmed]}
          editable={isOther}
          multiline
          onChangeText={setWords}
          style={styles.words}
          testID="call-other-reason"
          value={words}
        />
      </KeyboardScroll>
      <CardButton
        disabled={!chosen}
        onPress={() => chosen && onSubmit(isOther && words ? `other: ${words}` : chosen)}
        testID="call-feedback-submit"
        text="submit"
      />
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 16 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: STYLES.SAPPHIRE_500,
  },
  chosen: { borderRadius: 12, borderColor: STYLES.GREEN_050, backgroundColor: STYLES.GREEN_050 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: STYLES.NEUTRAL_BLUE_400,
  },
  chosenRing: { borderColor: STYLES.SUCCESS_600 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: STYLES.SUCCESS_600 },
  label: { flex: 1 },
  box: { marginTop: 12, borderRadius: 12 },
  dimmed: { opacity: 0.5 },
  words: { minHeight: 80, textAlignVertical: 'top' },
});
