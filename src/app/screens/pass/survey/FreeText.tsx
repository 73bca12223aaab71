import { StyleSheet } from 'react-native';

import { InputBordered } from '@/app/components/fields/InputBordered';
import { SPACING } from '@/app/theme';

interface FreeTextProps {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  height: number;
  isLocked?: boolean;
}

const ignore = () => {};

/** A box for the member's own words. */
export const FreeText = ({ value, onChange, placeholder, height, isLocked }: FreeTextProps) => (
  <InputBordered
    accessibilityLabel={placeholder}
    containerStyle={[styles.box, { height }, isLocked && styles.locked]}
    input={{ name: 'text', value, onChange, onBlur: ignore, onFocus: ignore }}
    meta={{ touched: false }}
    multiline
    placeholder={placeholder}
    testID="input-survey-text"
    textInputProps={{ editable: !isLocked }}
  />
);

const styles = StyleSheet.create({
  box: { marginBottom: 0, borderRadius: SPACING.SPACE_12 },
  locked: { opacity: 0.4 },
});
