import { StyleSheet, View } from 'react-native';

import { ListInputModal } from '@/app/components/fields/bio/ListInputModal';
import type { FieldEditorProps } from '@/app/components/fields/editors/types';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

interface BiographyProps extends Pick<FieldEditorProps<string>, 'input'> {
  /** A new text waits for moderation, and can't be changed meanwhile. */
  isPending: boolean;
}

export function Biography({ input, isPending }: BiographyProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.slot}>
      <ListInputModal
        displayInBox
        fieldTestID="field-summary"
        input={input}
        isMe
        isUpdateProfile
        maxInput={500}
        min={60}
        minMaxText="your_bio_must_contain_between_min_and_max_characters"
        multiline
        placeholder={getDico('description_additional_19_profile_details')}
        replaceBtn={
          isPending && (
            <View style={styles.pending} testID="bio-pending-badge">
              <PrimaryText size={13}>
                {getDico('your_bio_being_moderated_take_up_to_24_hours')}
              </PrimaryText>
            </View>
          )
        }
        title={getDico('description_edit_82_my_profile')}
        titleScreen={getDico('biography')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { margin: SPACING.SPACE_8, marginTop: SPACING.SPACE_16, marginBottom: SPACING.SPACE_16 },
  pending: {
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_12,
    backgroundColor: STYLES.GOLD_050,
  },
});
