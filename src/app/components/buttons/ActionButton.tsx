import { StyleSheet } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BtnText } from '../text';
import { WaitInButton } from '../waiting/WaitInButton';

const KINDS = {
  main: { fill: LIGHT_COLORS.GREEN_500, ink: LIGHT_COLORS.WHITE },
  danger: { fill: LIGHT_COLORS.CRIMSON_500, ink: LIGHT_COLORS.WHITE },
  /** Nothing to send yet. */
  idle: { fill: STYLES.SAPPHIRE_300, ink: STYLES.NEUTRAL_BLUE_900 },
  /** What was entered can't be sent. */
  wrong: { fill: STYLES.CRIMSON_050, ink: STYLES.CRIMSON_700 },
  muted: { fill: STYLES.NEUTRAL_BLUE_100, ink: STYLES.NEUTRAL_BLUE_900 },
  plain: { fill: STYLES.TRANSPARENT, ink: STYLES.GREEN_600 },
  plainDanger: { fill: STYLES.TRANSPARENT, ink: STYLES.CRIMSON_600 },
};

/** Disabled ones are dimmed, but for these: white ink would be lost. */
const PALE: Partial<typeof KINDS> = {
  idle: KINDS.idle,
  main: { fill: LIGHT_COLORS.GREEN_200, ink: LIGHT_COLORS.NEUTRAL_GREEN_800 },
  danger: { fill: LIGHT_COLORS.CRIMSON_100, ink: LIGHT_COLORS.CRIMSON_800 },
};

interface ActionButtonProps {
  /** A dictionary key. */
  label: string;
  kind?: keyof typeof KINDS;
  onPress?: () => void;
  disabled?: boolean;
  isBusy?: boolean;
  testID?: string;
}

/** A button as wide as its page; it grows with a label of two lines. */
export function ActionButton({
  label,
  kind = 'main',
  disabled,
  isBusy,
  ...button
}: ActionButtonProps) {
  const { getDico } = useDictionary();
  const pale = disabled && PALE[kind];
  const { fill, ink } = pale || KINDS[kind];
  const text = capitalize(getDico(label));
  return (
    <Touchable
      {...button}
      accessibilityLabel={text}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      style={[styles.button, { backgroundColor: fill }, disabled && !pale && styles.dimmed]}
    >
      <BtnText color={ink} size={16} style={isBusy && styles.hidden} textAlign="center">
        {text}
      </BtnText>
      {isBusy && <WaitInButton color={ink} size={22} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_24,
    borderRadius: 24,
  },
  dimmed: { opacity: 0.5 },
  hidden: { opacity: 0 },
});
