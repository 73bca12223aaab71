/*
 * Shows the member's city as a row and opens the location steps over it. A city that comes back
 * from them goes to the form, then to the server, and the steps close without waiting for the
 * outcome.
 */
import { useState } from 'react';

import type { City } from '@dmrdev/valtry';
import { FilterListItem } from '@/app/components/fields/editors/FilterListItem';
import { FilterModal } from '@/app/components/fields/editors/FilterModal';
import { useSaveAnswer } from '@/app/components/fields/editors/saving';
import type { FieldEditorProps } from '@/app/components/fields/editors/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDomicileMyProfile } from '@/app/icons/attributes';

import { ICON } from '../fields/wording';
import { LocationModal } from './LocationModal';

/** Where the member lives. The field holds a city's id; `valueText` names the stored one. */
export function ListLocationModal({
  input,
  valueText,
}: Pick<FieldEditorProps<string>, 'input' | 'valueText'>) {
  const { getDico } = useDictionary();
  const answer = useSaveAnswer(input);
  const [isOpen, setIsOpen] = useState(false);
  // The form holds just an id, so the city is kept for its name. Should the field fall back to
  // another id, such as after a refused save, valueText is shown again.
  const [chosen, setChosen] = useState<City>();
  const close = () => setIsOpen(false);

  function save(city: City) {
    // Once the closing has rendered, another tap on the save button does nothing.
    if (!isOpen) return;
    setChosen(city);
    // The form takes the id as text, the save takes it as it is. The form goes first, so the new
    // value is in place before the save can end.
    input.onChange(String(city.id));
    void answer.save(city.id);
    close();
  }

  return (
    <>
      <FilterListItem
        label={getDico('description_edit_98_my_profile')}
        onTouch={() => setIsOpen(true)}
        renderLeftFilterItem={<IconDomicileMyProfile {...ICON} isIconEdit />}
        testID="field-location"
        value={chosen && String(chosen.id) === input.value ? chosen.name : valueText || undefined}
      />
      <FilterModal onLeave={close} visible={isOpen}>
        <LocationModal onClose={close} onSave={save} />
      </FilterModal>
    </>
  );
}
