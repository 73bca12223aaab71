import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { StyledText } from './text';

interface ErrorProps {
  /** A dictionary key, or a sentence of the server. */
  text?: string;
  isWarning?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

/** The line under a form field. */
export function Error({
  text,
  isWarning,
  containerStyle,
  textStyle,
  accessibilityLabel,
}: ErrorProps) {
  const { getDico } = useDictionary();
  return (
    <View
      accessible
      accessibilityLabel={accessibilityLabel}
      style={[styles.box, isWarning && styles.warning, containerStyle]}
    >
      <StyledText
        style={[styles.text, isWarning && styles.warningText, textStyle]}
        accessibilityLiveRegion="polite"
      >
        {getDico(text)}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    marginTop: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
  warning: { backgroundColor: STYLES.GOLD_500 },
  text: { fontSize: 14, lineHeight: 18, textAlign: 'center', color: STYLES.CRIMSON_500 },
  warningText: { color: STYLES.WHITE },
});
