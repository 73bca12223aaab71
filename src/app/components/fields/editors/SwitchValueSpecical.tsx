import { holds, toIds, type Choice, type Option, type OptionId } from '../choices/choosing';
import { SwitchAnimated } from '../choices/SwitchAnimated';
import { fieldCard, FieldIcon } from './FilterListItem';
import type { FieldEditorProps } from './types';

export interface SwitchValueProps extends FieldEditorProps<Choice> {
  /** The answer that means "on"; the first other one of `data` means "off". */
  valueOnSwitch: OptionId;
  data: readonly Option[];
  subLabel?: string;
}

/** A question with two answers, as a switch that counts at once. */
export function SwitchValueSpecical(field: SwitchValueProps) {
  const { input, valueOnSwitch } = field;

  function change(isOn: boolean) {
    const id = isOn ? valueOnSwitch : field.data.find((one) => one.id !== valueOnSwitch)?.id;
    input.onChange(id ?? null);
    field.onChangeCallback?.(id ?? null);
  }

  return (
    <SwitchAnimated
      containerStyle={fieldCard}
      content={field.subLabel}
      label={field.label ?? ''}
      left={<FieldIcon>{field.renderLeftFilterItem}</FieldIcon>}
      onChange={change}
      testID={field.fieldTestID}
      value={holds(toIds(input.value)[0], valueOnSwitch)}
    />
  );
}
