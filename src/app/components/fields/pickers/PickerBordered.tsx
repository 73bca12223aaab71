/*
 * Shows the chosen option's name in a row and lets the user pick another from a list. A press
 * measures the row, and the measured frame both places the list and marks it as open. A choice
 * clears the frame and goes to the form, whose value then decides the name that is shown. An empty
 * field without a placeholder fills itself through an effect.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { FormFieldProps } from '@/app/forms/types';
import { IconRightEditMyProfile } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { hideKeyboard } from '@/platform/keyboard';
import { measureOnScreen, type Frame } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { Error } from '../../Error';
import { PrimaryText } from '../../text';
import { chosenOptions, type Option, type OptionId } from '../choices/choosing';
import { DropList } from './DropList';

interface PickerProps extends FormFieldProps<OptionId> {
  /** Their names come translated. One with the id "default" is a prompt, and isn't offered. */
  data?: Option[];
  /** Shown while nothing is chosen. Without one, an empty field takes the first option. */
  placeholder?: string;
  /**
   * Lies over the frame's style but under the red of an error. In PickerField a style given here
   * replaces the line, rather than adding to it.
   */
  customStyleRow?: StyleProp<ViewStyle>;
  testID?: string;
  itemsTestID?: string;
}

/** A row that drops a list of its options. Without options it draws nothing. */
export function PickerBordered({ input, meta, data = [], placeholder, ...picker }: PickerProps) {
  const row = useRef<View>(null);
  const [anchor, setAnchor] = useState<Frame>();
  const [chosen] = chosenOptions(data, input.value);
  const isWrong = meta.touched && Boolean(meta.error);

  // Only an empty text counts as empty here, not undefined. If the prompt comes first in data, its
  // id "default" is what gets filled in.
  const firstId = input.value === '' && !placeholder ? data[0]?.id : undefined;
  // Reaches the latest onChange without making it a dependency, so a new callback at each render
  // doesn't run the effect again.
  const fill = useEffectEvent(input.onChange);
  // Runs again when options arrive late or the form is reset to an empty text. Once filled,
  // firstId is undefined and nothing more is sent.
  useEffect(() => {
    if (firstId !== undefined) fill(firstId);
  }, [firstId]);

  async function open() {
    hideKeyboard();
    // Measured at every press, because the row may have moved since the last one. The list appears
    // only when the measurement is there.
    if (row.current) setAnchor(await measureOnScreen(row.current));
  }

  // Has to stay below the hooks, which React needs in the same order at every render, also while
  // data is still empty.
  if (!data.length) return null;
  return (
    <View>
      <Touchable
        ref={row}
        aria-expanded={Boolean(anchor)}
        onPress={open}
        style={[styles.row, picker.customStyleRow, isWrong && styles.wrong]}
        testID={picker.testID}
      >
        <PrimaryText numberOfLines={1} style={styles.name}>
          {chosen?.name ?? placeholder}
        </PrimaryText>
        <View style={styles.caret}>
          <IconRightEditMyProfile color={isWrong ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_400} />
        </View>
      </Touchable>
      {isWrong && <Error containerStyle={styles.error} text={meta.error} textStyle={styles.left} />}
      {anchor && (
        <DropList
          anchor={anchor}
          chosen={chosen}
          itemsTestID={picker.itemsTestID}
          onChoose={({ id }) => {
            setAnchor(undefined);
            input.onChange(id);
          }}
          onClose={() => setAnchor(undefined)}
          options={data.filter(({ id }) => id !== 'default')}
          question={placeholder ?? data.find(({ id }) => id === 'default')?.name}
        />
      )}
    </View>
  );
}

/** The same on a line, without the frame. */
export const PickerField = (props: PickerProps) => (
  <PickerBordered customStyleRow={styles.line} {...props} />
);

/**
 * The line style only takes away three borders and the rounding; its bottom border comes from the
 * row style beneath it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    paddingHorizontal: 15,
    borderWidth: 1.5,
    borderRadius: SPACING.SPACE_8,
    borderColor: STYLES.NEUTRAL_BLUE_200,
  },
  line: { borderTopWidth: 0, borderLeftWidth: 0, borderRightWidth: 0, borderRadius: 0 },
  wrong: { borderColor: STYLES.CRIMSON_500 },
  caret: { marginLeft: SPACING.SPACE_8, transform: [{ rotate: '90deg' }] },
  name: { flex: 1 },
  error: { alignItems: 'flex-start', marginTop: SPACING.SPACE_4 },
  left: { textAlign: 'left' },
});
