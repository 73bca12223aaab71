import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { IconInfo } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

interface SmallPrintProps {
  lines: string[];
  link?: string;
  signSize?: number;
}

/** The conditions under a button, with the name of the way to more of them. */
export const SmallPrint = ({ lines, link, signSize = 16 }: SmallPrintProps) => (
  <View style={styles.row}>
    <IconInfo color={STYLES.GREEN_500} height={signSize} width={signSize} />
    <View style={styles.lines}>
      {lines.map((line) => (
        <PrimaryText
          key={line}
          color={STYLES.NEUTRAL_BLUE_700}
          fontFamily={STYLES.FONT_WORKSANS_I}
          lineHeight={17}
          size={12}
        >
          {line}
        </PrimaryText>
      ))}
      {link && (
        <PrimaryText lineHeight={20} size={12} textDecorationLine="underline">
          {link}
        </PrimaryText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.SPACE_8 },
  lines: { flexShrink: 1 },
});
