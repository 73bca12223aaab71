import { useEffect, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View, type TextInput } from 'react-native';

import { useUndisturbed } from '@/app/components/modals/windows';
import { BaseText } from '@/app/components/text';
import { STYLES } from '@/app/theme';
import { device } from '@/platform/device';
import { GrowingInput } from '@/platform/growing-input';
import { onKeyboard } from '@/platform/keyboard';

interface GrowingFieldProps {
  ref: Ref<TextInput>;
  value: string;
  placeholder: string;
  isEditable: boolean;
  onChangeText: (text: string) => void;
  onLines: (count: number) => void;
  /** The member wants to write, whether or not they may. */
  onTouch: () => void;
}

const LINE = 24;
const PADDING = 12;

export function GrowingField(props: GrowingFieldProps) {
  const { isEditable, onTouch, onLines, placeholder, ...input } = props;
  const [hasFocus, setHasFocus] = useState(false);
  // Android's back key closes the keyboard and leaves the field its focus.
  const [isPutAside, setIsPutAside] = useState(false);
  useEffect(() => onKeyboard((isOpen) => setIsPutAside(!isOpen)), []);
  // Also between two messages: a window would take the first letters of the next.
  useUndisturbed(hasFocus && !isPutAside);

  function focus() {
    setHasFocus(true);
    // A keyboard that is plugged in tells nothing.
    setIsPutAside(false);
  }

  return (
    <View
      onLayout={({ nativeEvent }) =>
        onLines(Math.floor((nativeEvent.layout.height - 2 * PADDING) / LINE))
      }
      style={styles.box}
    >
      {/* The field's own placeholder would break into a second line where it is narrow. */}
      {!input.value && (
        <BaseText aria-hidden numberOfLines={1} style={[styles.text, styles.placeholder]}>
          {placeholder}
        </BaseText>
      )}
      <GrowingInput
        {...input}
        accessibilityLabel={placeholder}
        allowFontScaling={false}
        autoCorrect={device.brand.toLowerCase() !== 'samsung'}
        editable={isEditable}
        multiline
        onBlur={() => setHasFocus(false)}
        onFocus={focus}
        onPressIn={onTouch}
        style={[styles.text, styles.input]}
        testID="chat-input"
      />
      {!isEditable && (
        <Pressable
          accessibilityLabel={placeholder}
          accessibilityRole="button"
          onPress={onTouch}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  text: {
    paddingVertical: PADDING,
    paddingHorizontal: 16,
    // An iPhone's browser zooms in on a field with smaller letters.
    fontSize: 16,
    lineHeight: LINE,
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: STYLES.NEUTRAL_BLUE_900,
  },
  placeholder: {
    ...StyleSheet.absoluteFill,
    paddingRight: 4,
    color: STYLES.NEUTRAL_BLUE_700,
  },
  input: { maxHeight: 160, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
});
