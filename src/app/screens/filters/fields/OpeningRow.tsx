import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { IconRightEditMyProfile } from '@/app/icons/navigation';
import { SPACING } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { shared } from '../styles';

interface OpeningRowProps {
  title: string;
  hint?: string;
  onPress: () => void;
  testID: string;
}

/** A filter that is set on a page of its own. */
export const OpeningRow = ({ title, hint, ...button }: OpeningRowProps) => (
  <Touchable {...button} hitSlop={8} style={styles.row}>
    <View style={styles.texts}>
      <PrimaryText style={shared.title}>{title}</PrimaryText>
      {hint ? <PrimaryText style={shared.hint}>{hint}</PrimaryText> : null}
    </View>
    <IconRightEditMyProfile height={16} width={16} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_16 },
  texts: { flex: 1, gap: SPACING.SPACE_4 },
});
