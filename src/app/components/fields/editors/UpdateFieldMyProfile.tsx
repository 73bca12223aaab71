/*
 * Picks the editor for a question by its type and sends each confirmed answer to the server. The
 * editor first updates the form field, then calls back here, where the value is brought into the
 * server's shape and saved under the field's name. `isYou` decides whether it goes to the wished
 * partner's part or to the member's own.
 */
import type { Choice } from '../choices/choosing';
import {
  CheckBoxModal,
  CheckListModal,
  ChipListModal,
  type ChoiceEditorProps,
} from './choice-editors';
import { ListRangeModal, type ListRangeModalProps } from './ListRangeModal';
import { shapeChoice, shapeRange, useSaveAnswer } from './saving';
import { SwitchValueSpecical, type SwitchValueProps } from './SwitchValueSpecical';

export const TypeModal = {
  CheckBox: 'CheckBox',
  ChipList: 'ChipList',
  Range: 'Range',
  List: 'List',
  Switch: 'Switch',
} as const;

/**
 * These take the same props and yield a choice, so one branch serves them all. Ranges and switches
 * differ and are handled before.
 */
const CHOICE_EDITORS = { List: CheckListModal, ChipList: ChipListModal, CheckBox: CheckBoxModal };

export type UpdateFieldProps =
  | ({ type?: keyof typeof CHOICE_EDITORS } & ChoiceEditorProps)
  | ({ type: typeof TypeModal.Range } & ListRangeModalProps)
  | ({ type: typeof TypeModal.Switch } & SwitchValueProps);

/** A question of the member's own profile, or of the partner wished for; each answer saves itself. */
export function UpdateFieldMyProfile(field: UpdateFieldProps) {
  const { name } = field.input;
  const { save } = useSaveAnswer(field.input, field.isYou);
  const saveChoice = (value: Choice) => void save(shapeChoice(name, value));

  if (field.type === TypeModal.Range)
    return <ListRangeModal {...field} onChangeCallback={(value) => void save(shapeRange(value))} />;
  if (field.type === TypeModal.Switch)
    return <SwitchValueSpecical {...field} onChangeCallback={saveChoice} />;
  // A field without a type gets the check list.
  const Editor = CHOICE_EDITORS[field.type ?? TypeModal.List];
  return <Editor {...field} onChangeCallback={saveChoice} />;
}
