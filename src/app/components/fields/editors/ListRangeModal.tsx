/*
 * Edits a number or a range with a slider on a page of its own. The draft, or a start value while
 * there is none, is turned into a list, held within the limits and put in order before it reaches
 * the slider and the buttons. The slider writes back to the draft, and the save button passes on
 * what is shown.
 */
import { MAX_AGE, MIN_AGE } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';

import type { StepButtonRecord } from '../../frames/StepButton';
import { RangeSliderField } from '../sliders/RangeSliderField';
import { SimpleRangeSlider } from '../sliders/SimpleRangeSlider';
import { ascending, clamp } from '../sliders/track';
import { FieldEditor, useEditor } from './FieldEditor';
import { orToFill, rangeText } from './row-text';
import type { FieldEditorProps } from './types';

export interface ListRangeModalProps extends FieldEditorProps<number | number[]> {
  min?: number;
  max?: number;
  /** One number in place of a pair. */
  isSingle?: boolean;
  /** A `LengthUnit`, or a word that follows the numbers. */
  unit?: string;
  /** Where the slider starts while the field is empty. */
  initialValue?: number[];
  isSimplerRangeSlider?: boolean;
  isVertical?: boolean;
}

/**
 * Makes a list of numbers from each form: 175 gives [175], ['25', '40'] gives [25, 40]. Both ''
 * and 0 count as empty and give [].
 */
const toValues = (value: number | number[] | '') => (value ? [value].flat().map(Number) : []);

/** The editor of a height or an age: one value, or a range. */
export function ListRangeModal(field: ListRangeModalProps) {
  const { min = MIN_AGE, max = MAX_AGE, isSingle, unit, isYou } = field;
  const { getDico } = useDictionary();
  const editor = useEditor(field);
  const held = toValues(editor.draft);
  const start = field.initialValue ?? (isSingle ? [min] : [min, max]);
  // With limits 150 and 200, a draft of [210, 160] becomes [200, 160] and then [160, 200]. The
  // buttons rely on this order to tell the full range.
  const values = ascending((held.length ? held : start).map((one) => clamp(one, { min, max })));

  const save: StepButtonRecord = {
    type: 'primary',
    title: field.primaryBtnTitle ?? 'to_register',
    // A single field gets a bare number, a range gets the pair.
    onPress: () => editor.save(isSingle ? values[0] : values),
  };
  const leave: StepButtonRecord = {
    type: 'secondary',
    title: 'cancel',
    onPress: editor.close,
    ...field.bottomOption,
  };
  // A wish that everybody meets is none.
  const wishButton = values[0] === min && values[1] === max ? leave : save;

  // Taken from the field and not from the draft, so the row doesn't change while the slider moves.
  const text = rangeText(toValues(field.input.value), unit) || field.placeholder;
  const slider = { min, max, defaultValue: values, accessibilityLabel: field.label };
  return (
    <FieldEditor
      answer={orToFill(text, field, getDico)}
      buttons={isYou ? [wishButton] : [save, leave]}
      editor={editor}
      field={field}
    >
      {field.isSimplerRangeSlider ? (
        <SimpleRangeSlider {...slider} onValueChange={editor.setDraft} />
      ) : (
        <RangeSliderField
          {...slider}
          input={{ onChange: editor.setDraft }}
          isSingle={isSingle}
          isVertical={field.isVertical}
          testID={field.fieldTestID && `${field.fieldTestID}-slider`}
          unit={unit}
        />
      )}
    </FieldEditor>
  );
}
