/*
 * Draws a text button without a ground of its own, its label translated and capitalised, to stand
 * below a main button.
 */
import { StyleSheet } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BtnText } from '../../text';

interface PlainButtonProps {
  /** A dictionary key or a text. */
  text: string;
  /**
   * The press does only what the caller hands in; no closing is built in.
   */
  onPress: () => void;
  testID?: string;
}

/** The way out, under a dialog's main button. */
export function PlainButton({ text, ...button }: PlainButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable {...button} style={styles.button}>
      <BtnText size={16} textAlign="center">
        {capitalize(getDico(text))}
      </BtnText>
    </Touchable>
  );
}

/**
 * The 48 is a least height, so a label that wraps can make the button taller.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 48,
    marginTop: SPACING.SPACE_16,
  },
});
