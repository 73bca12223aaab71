/*
 * Shows a profession as a row and opens its editor, on a touch or on a request from outside. The
 * row reads the form's value directly, so it follows each change; JobEditor gets the same field
 * props and, on top, the ways to close, to reach support and to report the limit.
 */
import { useState } from 'react';

import type { Profession } from '@dmrdev/valtry';
import { FilterListItem } from '@/app/components/fields/editors/FilterListItem';
import { FilterModal } from '@/app/components/fields/editors/FilterModal';
import { logEditorOpened } from '@/app/components/fields/editors/log-opening';
import type { FieldEditorProps } from '@/app/components/fields/editors/types';
import { VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER } from '@/app/constants/tables';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconJobMyProfile } from '@/app/icons/attributes';
import { useLeaveForContact } from '@/app/screens/contact/use-leave-for-contact';

import { ICON } from '../fields/wording';
import { useOpenOnRequest, type OpenRequest } from '../rows/use-open-on-request';
import { JobEditor } from './JobEditor';

export interface JobFieldProps
  extends OpenRequest, Pick<FieldEditorProps<Profession>, 'fieldTestID' | 'input' | 'label'> {
  /** The profession of the partner wished for. */
  isCriteria?: boolean;
}

/**
 * Ids that stand for an answer other than a profession, with the dictionary keys of their texts.
 */
const SPECIAL: Record<string, string> = {
  [VALUE_KEEP_ON_MYSELF]: 'keep_it_for_myself',
  [VALUE_NO_MATTER]: 'never_mind',
};

export function JobField(field: JobFieldProps) {
  const { getDico } = useDictionary();
  const [isOpen, setIsOpen] = useState(false);
  // Outlasts the editor: closing it is no way around the limit.
  const [isLimited, setIsLimited] = useState(false);
  const close = () => setIsOpen(false);
  const contact = useLeaveForContact(close);
  // Opened this way, the editor skips the log entry, which belongs to the touch on the row.
  useOpenOnRequest(field, () => setIsOpen(true));

  // An unanswered field may hold an empty string, as FieldGroups passes it, or null; both end up
  // as an empty id and name, and the row says to_fill. A special id shows its own text. With an
  // ordinary id there is no special text, so the name is shown.
  const { id = '', name = '' } = field.input.value || {};
  return (
    <>
      <FilterListItem
        label={field.label}
        onTouch={() => {
          logEditorOpened({ fieldName: 'jobField' });
          // Opening twice is harmless: the state is already true.
          setIsOpen(true);
        }}
        renderLeftFilterItem={<IconJobMyProfile {...ICON} isEditMyProfile />}
        testID={field.fieldTestID}
        value={id || name ? getDico(SPECIAL[id]) || name : getDico('to_fill')}
      />
      <FilterModal onDismiss={close} visible={isOpen}>
        <JobEditor
          {...field}
          isLimited={isLimited}
          onClose={close}
          onContact={contact}
          onLimit={setIsLimited}
        />
      </FilterModal>
    </>
  );
}
