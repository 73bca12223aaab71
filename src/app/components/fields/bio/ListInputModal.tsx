import { useState, type ReactNode } from 'react';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconConfirmDeleteBio } from '@/app/icons/photos';

import { FilterListItem } from '../editors/FilterListItem';
import { FilterModal } from '../editors/FilterModal';
import { logEditorOpened } from '../editors/log-opening';
import { orToFill } from '../editors/row-text';
import type { FieldEditorProps } from '../editors/types';
import { BioQuestionBox } from './BioQuestionBox';
import { ConfirmReplace } from './ConfirmReplace';
import { WritingStep } from './WritingStep';

export interface ListInputModalProps extends FieldEditorProps<string> {
  multiline?: boolean;
  /** The fewest and the most characters, blanks at either end aside. */
  min?: number;
  maxInput?: number;
  /** The dictionary key of the hint that names both. */
  minMaxText?: string;
  /** Stands in place of the hint; the text then can't be changed. */
  replaceBtn?: ReactNode;
  /** The text goes to the server; the field gets it back with the profile. */
  isUpdateProfile?: boolean;
  /** A biography's card in place of the row. */
  displayInBox?: boolean;
  /** In place of opening the editor. */
  onPressField?: () => void;
}

/** The editor of a free text. The back key leaves it open: it would take the text with it. */
export function ListInputModal(field: ListInputModalProps) {
  const { input } = field;
  const { getDico } = useDictionary();
  const [shown, setShown] = useState<'question' | 'editor'>();
  const close = () => setShown(undefined);
  const text = orToFill(input.value.trim(), field, getDico);
  const bio = text === getDico('to_fill') ? undefined : text;

  function open() {
    logEditorOpened({ fieldName: input.name });
    if (field.onPressField) field.onPressField();
    else setShown('editor');
  }

  return (
    <>
      {field.displayInBox ? (
        <BioQuestionBox
          data={bio}
          onPressEdit={bio && !field.replaceBtn ? () => setShown('question') : open}
          testID={field.fieldTestID}
          type="summary"
        />
      ) : (
        <FilterListItem
          label={field.label}
          onTouch={open}
          placeholder={field.placeholder ?? ''}
          renderLeftFilterItem={field.renderLeftFilterItem}
          testID={field.fieldTestID}
          value={text}
        />
      )}
      <FilterModal onLeave={close} visible={shown === 'editor'}>
        <WritingStep {...field} onClose={close} />
      </FilterModal>
      <ConfirmReplace
        btnTestID="btn-confirm-replace-bio"
        btnText="replace_my_biography"
        icon={<IconConfirmDeleteBio />}
        onConfirm={open}
        onDismiss={close}
        testID="modal-bio-confirm"
        text="your_biography_helps_reflects_your_personality_even_better"
        title="delete_biography"
        visible={shown === 'question'}
      />
    </>
  );
}
