/*
 * Draws a green button with a translated, capitalised label, and a spinner while work is going on.
 * The label also names the button for screen readers, so it keeps its name while the text is
 * hidden.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { BtnGreen, inkOnBtnGreen } from '../../button-shells';
import { BtnTextWhite } from '../../text';
import { WaitInButton } from '../../waiting/WaitInButton';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';

interface CardButtonProps {
  /** A dictionary key or a text. */
  text: string;
  onPress: () => void;
  /**
   * Blocks presses as `disabled` does. The label turns transparent but stays in the layout, so the
   * button keeps its size under the spinner.
   */
  isLoading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The main button of a centred card. */
export function CardButton({ text, isLoading, disabled, textStyle, ...button }: CardButtonProps) {
  const { getDico } = useDictionary();
  // The dictionary is asked even when the caller passes a finished text.
  const label = capitalize(getDico(text));
  return (
    <BtnGreen
      {...button}
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      style={[styles.button, button.style]}
    >
      <BtnTextWhite
        color={inkOnBtnGreen(disabled)}
        size={16}
        style={[styles.label, textStyle, isLoading && styles.hidden]}
      >
        {label}
      </BtnTextWhite>
      {isLoading && <WaitInButton size={20} />}
    </BtnGreen>
  );
}

/**
 * The automatic height lets a label of two lines grow the button beyond its 48.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', height: 'auto', minHeight: 48, paddingVertical: 12 },
  label: { flexShrink: 1, textAlign: 'center' },
  hidden: { opacity: 0 },
});
