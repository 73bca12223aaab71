/*
 * Turns a plain record into a button, so that a page can list its buttons as data. The record's
 * type picks defaults from KINDS, and the record's own text colour and testID take precedence over
 * them. The title is looked up in the dictionary and capitalized before it reaches ButtonLoading.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { ButtonLoading } from '../buttons/ButtonLoading';

export interface StepButtonRecord {
  type: 'primary' | 'secondary';
  /** A dictionary key. */
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied last and just while disabled, so it wins over style.
   */
  styleButtonDisabled?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * An undefined colour passes no choice on to ButtonLoading.
 */
const KINDS = {
  primary: { colorText: undefined, loadingColor: undefined, testID: 'continue-button' },
  secondary: {
    colorText: STYLES.GREEN_900,
    loadingColor: STYLES.GREEN_400,
    testID: 'skip-button',
  },
};

export function StepButton(button: StepButtonRecord) {
  const { getDico } = useDictionary();
  const { type, title, textColor, style, styleButtonDisabled, testID } = button;
  const kind = KINDS[type];
  // Records may be built at run time with a type that isn't in KINDS; those draw nothing. The
  // check follows the hook, since hooks must run on each render.
  if (!kind) return null;
  return (
    <ButtonLoading
      colorText={textColor || kind.colorText}
      disabled={button.disabled}
      loading={button.loading}
      loadingColor={kind.loadingColor}
      onPress={button.onPress}
      style={[
        styles.button,
        type === 'secondary' && styles.secondary,
        style,
        button.disabled && styleButtonDisabled,
      ]}
      testID={testID || kind.testID}
      textButton={capitalize(getDico(title))}
      textTransform="none"
    />
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 32 },
  secondary: {
    padding: 12,
    borderRadius: 1000,
    borderColor: 'transparent',
    backgroundColor: 'transparent',
  },
});
