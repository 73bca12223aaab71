/*
 * Lets the member type a profession or pick a suggested one, and save it or decline to name one.
 * useJobEditor holds the text, the error, the suggestions and the actions; this component turns
 * them into a screen. One button serves all endings, and getButton decides from the text and the
 * stored value which it is.
 */
import { StyleSheet, View } from 'react-native';

import { CheckList } from '@/app/components/fields/choices/CheckList';
import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { TextInput } from '@/app/components/fields/TextInput';
import type { StepButtonRecord } from '@/app/components/frames/StepButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconAlert } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

import { InlineLink } from '../rows/InlineLink';
import { LONGEST_PROFESSION, TOO_MANY_TRIES } from './profession-rules';
import { useJobEditor, type JobEditorProps } from './use-job-editor';

/**
 * Shared by the message and the link inside it, so the two look alike. The icon takes only the
 * colour, being larger than the text.
 */
const COMPLAINT = { size: 12, color: STYLES.CRIMSON_600 };

export function JobEditor(field: JobEditorProps) {
  const { getDico } = useDictionary();
  const { text, error, ...editor } = useJobEditor(field);

  // Picks the button by what there is to save or take back. For a partner, text "nurse" gives
  // save; no text and nothing stored gives cancel, which just closes; no text but a stored
  // profession gives never_mind, which declines. For the member's own profile, no text leads to
  // keep_it_for_myself, stored or not.
  function getButton(): StepButtonRecord {
    // Blanks alone don't count as a profession, though the field's border does darken for them.
    if (text.trim()) return { type: 'primary', title: 'save', onPress: editor.save };
    if (field.isCriteria && !field.input.value)
      return { type: 'secondary', title: 'cancel', onPress: field.onClose };
    const title = field.isCriteria ? 'never_mind' : 'keep_it_for_myself';
    return { type: 'secondary', title, onPress: editor.decline };
  }

  // disabled comes after the spread, so a running action blocks whichever button is shown, cancel
  // included. The way back stays open. Only the error for too many tries brings the link to
  // support, as the member can't solve that one by typing something else.
  return (
    <EditorStep
      buttons={[{ ...getButton(), disabled: editor.isBusy }]}
      onBack={field.onClose}
      title={field.label}
      titleScreen={getDico('profession')}
    >
      <TextInput
        borderlineColor={text ? STYLES.NEUTRAL_BLUE_900 : undefined}
        clearAlwaysShow
        clearable
        containerStyle={styles.field}
        error={Boolean(error)}
        errorStyle={styles.wrong}
        onChangeText={editor.type}
        placeholder={getDico('add_profession')}
        testID="input-profession"
        value={text}
      />
      {error ? (
        <View role="alert" style={styles.error} testID="error-profession">
          <IconAlert color={COMPLAINT.color} height={24} width={24} />
          <PrimaryText {...COMPLAINT} style={styles.message}>
            {getDico(error, { max: LONGEST_PROFESSION })}{' '}
            {error === TOO_MANY_TRIES && (
              <InlineLink {...COMPLAINT} onPress={field.onContact}>
                {getDico('contact_support')}
              </InlineLink>
            )}
          </PrimaryText>
        </View>
      ) : null}
      <CheckList
        containerStyle={styles.list}
        data={editor.suggestions}
        onChange={editor.pick}
        skipIdCheck
        value={editor.chosenId}
      />
    </EditorStep>
  );
}

/**
 * The message takes the width that the icon leaves, so a long text wraps beside it.
 */
const styles = StyleSheet.create({
  field: { minHeight: 50 },
  wrong: { borderColor: 'rgba(242, 58, 41, 0.32)' },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    marginTop: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_12,
    backgroundColor: STYLES.CRIMSON_050,
  },
  message: { flex: 1 },
  list: { marginTop: SPACING.SPACE_16 },
});
