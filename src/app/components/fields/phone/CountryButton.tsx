/*
 * Draws the pressable start of the phone row, which shows the chosen country's flag and prefix and
 * hands a press to its owner. It keeps no state: a flag or prefix that isn't known yet is left
 * out.
 */
import { StyleSheet } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDownSettingPage } from '@/app/icons/navigation';
import { SPACING } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { Flag } from '../countries/Flag';

interface CountryButtonProps {
  flag?: string;
  /** Without "+". */
  areaCode?: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * What isn't taken out here goes to the Touchable after its own props, so a new prop named like
 * one of those would replace it. With "33" the label ends in ", +33".
 */
export function CountryButton({ flag, areaCode, color, ...pressable }: CountryButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico('choose_your_country') + (areaCode ? `, +${areaCode}` : '')}
      style={styles.button}
      testID="country-code"
      {...pressable}
    >
      {flag && <Flag url={flag} />}
      {areaCode && <PrimaryText color={color}>+{areaCode}</PrimaryText>}
      <IconDownSettingPage />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    height: '100%',
    paddingLeft: SPACING.SPACE_16,
    paddingRight: SPACING.SPACE_12,
  },
});
