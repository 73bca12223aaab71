import { StyleSheet, View } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';
import { LoadingMaterialIndicator } from '../../waiting/LoadingMaterialIndicator';

interface RadioRowProps {
  label: string;
  secondLine?: string;
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** A spinner stands in for the mark. */
  isBusy?: boolean;
  testID?: string;
}

/** One of several answers, of which one can be chosen. */
export const RadioRow = ({ label, secondLine, isChosen, isBusy, ...button }: RadioRowProps) => (
  <Touchable
    {...button}
    accessibilityRole="radio"
    aria-checked={isChosen}
    style={[styles.row, isChosen && styles.chosen]}
  >
    {isBusy ? (
      <LoadingMaterialIndicator color={STYLES.GREEN_600} size={24} />
    ) : (
      <Glyph
        color={isChosen ? STYLES.GREEN_600 : STYLES.NEUTRAL_BLUE_400}
        name={isChosen ? 'radio-button-on' : 'radio-button-unchecked'}
        size={24}
      />
    )}
    <View style={styles.texts}>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} size={15}>
        {label}
      </PrimaryText>
      {secondLine ? (
        <PrimaryText color={STYLES.NEUTRAL_BLUE_700} size={12}>
          {secondLine}
        </PrimaryText>
      ) : null}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_12,
  },
  chosen: { backgroundColor: STYLES.GREEN_050 },
  texts: { flex: 1, gap: 2 },
});
