/*
 * Holds the two buttons shared by the bottom bars and the end of a profile, a round cross and a
 * green pill, both built on one shell.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { BtnTextWhite } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconClose } from '@/app/icons/navigation';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

export const BTN_SHADOW = { boxShadow: '0 2px 5px rgba(22, 22, 22, 0.25)' };

interface ButtonProps {
  onPress?: () => void;
  disabled?: boolean;
  testID: string;
}

/** The round cross that passes a member over; `label` is a dictionary key. */
export function CrossButton({ label = 'skip', ...button }: ButtonProps & { label?: string }) {
  // The translated label is for screen readers, since the cross shows no words.
  const { getDico } = useDictionary();
  return (
    <Touchable
      {...button}
      accessibilityLabel={getDico(label)}
      style={[styles.disc, button.disabled && styles.faint]}
    >
      <IconClose height={55} width={55} />
    </Touchable>
  );
}

/**
 * `text` comes already translated, unlike the cross's `label`. `style` stands last so that a
 * caller can override the pill, as ProfileActionBar does with `flex: 1`.
 */
export const PillButton = ({
  text,
  style,
  ...button
}: ButtonProps & { text: string; style?: StyleProp<ViewStyle> }) => (
  <Touchable {...button} style={[styles.pill, button.disabled && styles.faint, style]}>
    <BtnTextWhite numberOfLines={2} size={16} textAlign="center">
      {text}
    </BtnTextWhite>
  </Touchable>
);

/**
 * A radius of half the minimum height makes the cross a circle at a width of 64 and gives the pill
 * round ends. `as const` keeps 'center' from widening to string, which the style types refuse.
 */
const shell = {
  ...BTN_SHADOW,
  minHeight: 64,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 32,
} as const;

const styles = StyleSheet.create({
  disc: {
    ...shell,
    width: 64,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_400,
    backgroundColor: STYLES.WHITE,
  },
  pill: {
    ...shell,
    flexShrink: 1,
    minWidth: 160,
    paddingHorizontal: 26,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  faint: { opacity: 0.5 },
});
