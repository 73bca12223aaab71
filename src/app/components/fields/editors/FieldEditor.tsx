/*
 * Gives each kind of editor its shared state and its shared look. `useEditor` keeps the draft and
 * the open flag; `FieldEditor` draws the row that opens the page and the page that holds the body.
 * A draft reaches the field only through `save`; closing in another way leaves the field as it
 * was.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';

import type { StepButtonRecord } from '../../frames/StepButton';
import { EditorStep } from './EditorStep';
import { FilterListItem } from './FilterListItem';
import { FilterModal } from './FilterModal';
import { logEditorOpened } from './log-opening';
import type { FieldEditorProps } from './types';

/** The working value of an editor: it starts as the field's at each opening. */
export function useEditor<Value>({ input, onChangeCallback }: FieldEditorProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const [draft, setDraft] = useState(input.value);
  const close = () => setIsOpen(false);
  return {
    isOpen,
    draft,
    setDraft,
    close,
    open() {
      logEditorOpened({ name: input.name });
      // Drops whatever an earlier, cancelled visit left in the draft.
      setDraft(input.value);
      setIsOpen(true);
    },
    save(value: Value) {
      // The button can be hit again while the page slides away.
      if (!isOpen) return;
      // The field gets the value before the callback runs, so a callback that sends it to a server
      // finds the form already up to date.
      input.onChange(value);
      onChangeCallback?.(value);
      close();
    },
  };
}

interface Props<Value> {
  field: FieldEditorProps<Value>;
  /**
   * The draft stays with the editor that owns it; here only opening and closing matter.
   */
  editor: Pick<ReturnType<typeof useEditor>, 'close' | 'isOpen' | 'open'>;
  answer: ComponentProps<typeof FilterListItem>['value'];
  /**
   * Gaps are allowed, so an editor can pass a button that it has only at times. The field's own
   * `buttons` replace the whole list.
   */
  buttons: (StepButtonRecord | undefined | false)[];
  children: ReactNode;
}

/** The row and the page that every editor has. */
export const FieldEditor = <Value,>({ field, editor, answer, buttons, children }: Props<Value>) => (
  <>
    <FilterListItem
      label={field.label}
      onTouch={editor.open}
      placeholder={field.placeholder}
      renderLeftFilterItem={field.renderLeftFilterItem}
      testID={field.fieldTestID}
      value={answer}
    />
    <FilterModal onDismiss={editor.close} visible={editor.isOpen}>
      <EditorStep
        buttons={field.buttons ?? buttons}
        onBack={editor.close}
        subTitle={field.subTitle}
        title={field.title}
        titleScreen={field.titleScreen}
      >
        {field.children ?? children}
      </EditorStep>
    </FilterModal>
  </>
);
