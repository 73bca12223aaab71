import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP } from '@/app/helpers/screen';
import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../text';
import { TextInput, type TextInputProps } from './TextInput';

interface TextAreaProps extends TextInputProps {
  /** Below the box, unless there is a complaint. */
  hint?: ReactNode;
  complaint?: string;
  complaintTestID?: string;
  /** Such as "73/500". */
  count?: string;
  lowest?: number;
}

/** A box for some sentences, with a line of guidance and a count below it. */
export function TextArea({
  hint,
  complaint,
  complaintTestID,
  count,
  lowest = heightPercentageToDP(22),
  ...input
}: TextAreaProps) {
  return (
    <View>
      <TextInput
        containerStyle={[styles.box, input.editable === false && styles.locked]}
        borderlineColor={STYLES.SAPPHIRE_500}
        multiline
        style={input.multiline !== false && [styles.text, { minHeight: lowest }]}
        {...input}
      />
      <View style={styles.below}>
        <View style={styles.guidance}>
          {complaint ? (
            <PrimaryText color={STYLES.CRIMSON_500} role="alert" size={12} testID={complaintTestID}>
              {complaint}
            </PrimaryText>
          ) : (
            hint
          )}
        </View>
        <PrimaryText
          color={complaint ? STYLES.CRIMSON_500 : STYLES.GREEN_500}
          fontFamily={STYLES.FONT_WORKSANS_SB}
          size={12}
        >
          {count}
        </PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: SPACING.SPACE_16 },
  locked: { opacity: 0.5 },
  text: {
    lineHeight: 22,
    fontFamily: STYLES.FONT_WORKSANS_R,
    textAlignVertical: 'top',
  },
  below: { flexDirection: 'row', gap: SPACING.SPACE_16, marginTop: SPACING.SPACE_8 },
  guidance: { flex: 1 },
});
