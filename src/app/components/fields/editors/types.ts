import type { ReactNode } from 'react';

import type { StepButtonRecord } from '../../frames/StepButton';
import type { OptionId } from '../choices/choosing';

/** The button that an editor offers while it holds no answer. */
export interface BottomOption extends Partial<StepButtonRecord> {
  /** What it saves: this id, or nothing at all for null. Without an id it only closes. */
  id?: OptionId | null;
}

/**
 * An editor is a row that shows the answer, and a page on which the member prepares another. The
 * field changes only when the member confirms. All texts come translated.
 */
export interface FieldEditorProps<Value> {
  input: {
    name: string;
    value: Value | '';
    onChange(value: Value): void;
    /** Called once the server has taken or refused a saved value. */
    onAnswered?(): void;
  };
  /** Called with the confirmed value, after the field has it. */
  onChangeCallback?(value: Value): void;
  /** The field describes the member, or the partner wished for: an empty row then asks to be filled. */
  isMe?: boolean;
  isYou?: boolean;

  label?: string;
  placeholder?: string;
  /** In place of the text that the editor makes of the answer. */
  valueText?: string;
  renderLeftFilterItem?: ReactNode;
  fieldTestID?: string;

  titleScreen?: string;
  title?: string;
  subTitle?: ReactNode;
  primaryBtnTitle?: string;
  bottomOption?: BottomOption;
  /** In place of the editor's own buttons, and of its own body. */
  buttons?: StepButtonRecord[];
  children?: ReactNode;
}
