import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Card } from '../Card';

interface ButtonsCardProps {
  title: string;
  buttons: { label: string; onPress: () => void }[];
  testID: string;
}

/** A heading over buttons of the same width. */
export const ButtonsCard = ({ title, buttons, testID }: ButtonsCardProps) => (
  <Card testID={testID} title={title}>
    <View style={styles.row}>
      {buttons.map(({ label, onPress }) => (
        <Touchable key={label} onPress={onPress} style={styles.button}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14} textAlign="center">
            {label}
          </PrimaryText>
        </Touchable>
      ))}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACE_16 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SAPPHIRE_200,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
});
