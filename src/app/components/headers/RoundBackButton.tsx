/*
 * Draws a round button with a back arrow and leaves the action to the caller's onPress.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBackMyAccount } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

interface RoundBackButtonProps extends TouchableProps {
  iconStyle?: StyleProp<ViewStyle>;
}

/** Leads back from pages that have a bar of their own. */
export function RoundBackButton({ iconStyle, style, ...button }: RoundBackButtonProps) {
  const { getDico } = useDictionary();
  // The caller's props are spread first, so the label, touch margin and testID set here can't be
  // replaced. The style is merged instead, which lets StepForm enlarge the button to 48.
  return (
    <Touchable
      {...button}
      accessibilityLabel={getDico('back')}
      hitSlop={15}
      style={[styles.button, style]}
      testID="back-button"
    >
      <IconBackMyAccount color={STYLES.NEUTRAL_BLUE_900} style={iconStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
