import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

/** Up to five lines of somebody's words. */
export const Quote = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.quote}>
      <PrimaryText fontStyle="italic" numberOfLines={5} size={14}>
        {text}
      </PrimaryText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  quote: {
    alignSelf: 'stretch',
    padding: SPACING.SPACE_16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: STYLES.SAPPHIRE_200,
  },
});
