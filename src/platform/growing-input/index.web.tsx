import { useEffect, useRef, type ComponentPropsWithRef } from 'react';
import { StyleSheet, Text, TextInput, View, type ViewProps } from 'react-native';

/** Longer texts scroll, so that each key is quick. */
const MEASURED_SIGNS = 1000;

/** A browser's own field doesn't follow its text: an unseen copy gives the height. */
export function GrowingInput({
  style,
  onPressIn,
  ...input
}: ComponentPropsWithRef<typeof TextInput>) {
  const box = useRef<View>(null);
  useEffect(() => {
    const field = (box.current as unknown as HTMLElement).querySelector('textarea')!;
    // The cursor stands before a text that was there first, and goes behind one that is set.
    const text = field.value;
    field.value = '';
    field.value = text;
  }, []);
  const copied = (input.value || input.placeholder || '').slice(0, MEASURED_SIGNS);
  return (
    <View ref={box} style={styles.box}>
      <Text aria-hidden style={[style, styles.copy]}>{`${copied}\u200b`}</Text>
      <TextInput
        {...input}
        // It knows no `onPressIn`.
        onPointerDown={onPressIn as ViewProps['onPointerDown']}
        style={[style, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignSelf: 'stretch', minWidth: 0 },
  copy: { flexBasis: 'auto', opacity: 0, overflow: 'hidden' },
  input: { ...StyleSheet.absoluteFill, minHeight: '100%', maxHeight: '100%' },
});
