import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { IconCheckCircle } from '@/app/icons/navigation';
import { SPACING } from '@/app/theme';

/** What an offer gives, each line ticked. */
export function Benefits({ lines, style }: { lines?: string[]; style?: StyleProp<ViewStyle> }) {
  const shown = Array.isArray(lines) ? lines.filter(Boolean) : [];
  if (!shown.length) return null;
  return (
    <View style={[styles.list, style]}>
      {shown.map((line, index) => (
        <View key={index} style={styles.row}>
          <IconCheckCircle />
          <PrimaryText size={14} style={styles.text}>
            {line}
          </PrimaryText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'center', maxWidth: '100%', gap: 12, marginVertical: SPACING.SPACE_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_8 },
  text: { flexShrink: 1 },
});
