/*
 * Builds the editors for choices from one common part that differs only in the component that
 * shows the options. Ids in the draft are matched against the options at each drawing, and what
 * matches is shown, counted and saved. The bottom button depends on that: it saves while there is
 * an answer, and otherwise offers the field's bottom option, if it has one.
 */
import type { ComponentType } from 'react';

import { VALUE_KEEP_ON_MYSELF } from '@/app/constants/tables';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, type GetDico } from '@/app/hooks/use-dictionary';

import type { StepButtonRecord } from '../../frames/StepButton';
import { CheckList, type CheckListProps } from '../choices/CheckList';
import { ChipList } from '../choices/ChipList';
import { chosenOptions, flagOf, holds, type Choice, type OptionId } from '../choices/choosing';
import { SelectBox } from '../choices/SelectBox';
import { FieldEditor, useEditor } from './FieldEditor';
import { orToFill } from './row-text';
import type { FieldEditorProps } from './types';

export interface ChoiceEditorProps
  extends FieldEditorProps<Choice>, Omit<CheckListProps, 'onChange' | 'value'> {
  /** The row shows the answers with their flags. */
  isImageItem?: boolean;
  /** What the row says when the member declined to answer. */
  textKeepMySelf?: string;
}

function describeChoice(field: ChoiceEditorProps, getDico: GetDico) {
  const { value } = field.input;
  const chosen = chosenOptions(field.data, value).map((option) => ({
    name: capitalize(getDico(option.name)),
    urlImage: flagOf(option),
  }));
  if (chosen.length && field.isImageItem) return chosen;
  // The refusal to answer may not be among the options, so it is looked up in the raw value once
  // no option matched.
  if (!chosen.length && holds(value, VALUE_KEEP_ON_MYSELF))
    return field.textKeepMySelf ?? getDico('keep_it_for_myself');
  // `valueText` wins over the names, and the placeholder comes last.
  const names = chosen.map(({ name }) => name).join(', ');
  return orToFill(field.valueText || names || field.placeholder, field, getDico);
}

function ChoiceEditor({
  Chooser,
  ...field
}: ChoiceEditorProps & { Chooser: ComponentType<CheckListProps> }) {
  const { data, multiple, bottomOption } = field;
  const { getDico } = useDictionary();
  const editor = useEditor(field);
  // Sifted as it is drawn, so that options which arrive late find their ids still there.
  const ids = chosenOptions(data, editor.draft).map(({ id }) => id);
  // In a single choice, a refusal doesn't count as an answer, so the bottom option is offered
  // instead of the save button.
  const isAnswer = ids.length > 0 && (multiple || !holds(ids, VALUE_KEEP_ON_MYSELF));
  // Several answers are saved as a list, which may be empty; a single one as its bare id, or null
  // when nothing is chosen.
  const save = (chosen: OptionId[]) => editor.save(multiple ? chosen : (chosen[0] ?? null));

  function takeBottomOption() {
    const id = bottomOption?.id;
    if (id === null) save([]);
    else if (id) save([id]);
    else editor.close();
  }

  // An empty choice can be saved only once the options are there. Before that no id matches, and
  // saving would overwrite a stored answer with nothing. The bottom option is spread last, so its
  // own `type` or `onPress` replaces the default.
  const button: StepButtonRecord | undefined =
    isAnswer || (field.allowEmpty && data.length > 0)
      ? { type: 'primary', title: field.primaryBtnTitle, onPress: () => save(ids) }
      : bottomOption && { type: 'secondary', onPress: takeBottomOption, ...bottomOption };
  return (
    <FieldEditor
      answer={describeChoice(field, getDico)}
      buttons={[button]}
      editor={editor}
      field={field}
    >
      <Chooser {...field} allowEmpty onChange={editor.setDraft} value={ids} />
    </FieldEditor>
  );
}

/**
 * The title stands before the props, so a caller can give another.
 */
export const CheckListModal = (props: ChoiceEditorProps) => (
  <ChoiceEditor Chooser={CheckList} primaryBtnTitle="save" {...props} />
);

export const ChipListModal = (props: ChoiceEditorProps) => (
  <ChoiceEditor Chooser={ChipList} primaryBtnTitle="to_register" {...props} />
);

/** Always takes one answer. */
export const CheckBoxModal = (props: ChoiceEditorProps) => (
  <ChoiceEditor Chooser={SelectBox} primaryBtnTitle="to_register" {...props} multiple={false} />
);
