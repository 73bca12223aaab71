/*
 * Shows the criteria in use as chips and opens the page for choosing them. `selection` belongs to
 * the parent, and each change goes out through `onChange` as a whole new selection. It comes
 * either from the modal's answer or from a press on a chip here, which takes that criterion out at
 * once.
 */
import { use } from 'react';
import { View } from 'react-native';

import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import { useModalEvent } from '@/app/modals/main/use-modal-event';

import { OpeningRow } from '../fields/OpeningRow';
import { shared } from '../styles';
import { Chip } from './Chip';
import { isSelected, toggle, type CriteriaEntry, type Selection } from './selection';

interface CriteriaProps {
  data: CriteriaEntry[];
  /**
   * May be undefined; the modal then starts from an empty object.
   */
  selection?: Selection;
  onChange: (selection: Selection) => void;
}

/** The criteria of the member's profile that the search uses. */
export function Criteria({ data, selection, onChange }: CriteriaProps) {
  const { getDico } = useDictionary();
  const { showModal } = use(MainContext);
  useModalEvent('criteriaFilterField', (event) => {
    // A `cancel` answer carries no value and must leave the selection alone.
    if (event.action === 'apply') onChange(event.value);
  });
  // Follows the order of `data`, and a selected field that has no entry there is neither shown nor
  // counted.
  const selected = data.filter((entry) => isSelected(entry, selection));

  return (
    <View style={shared.stack}>
      <OpeningRow
        hint={getDico('select_from_the_criteria_you_specified_in_your_profile')}
        onPress={() => showModal('criteriaFilterField', { data, criteriaFilterFields: selection })}
        testID="goto-criteria-selection"
        title={getDico('my_criterias')}
      />
      {selected.length > 0 && (
        <View style={shared.stack} testID="list-selected-criteria">
          <Span>{getDico('number_selected_criterial', { number: selected.length })}</Span>
          <ChoiceGroup multiple question={getDico('my_criterias')} style={shared.chips}>
            {selected.map((entry) => (
              <Chip
                key={String(entry.name)}
                entry={entry}
                isSelected
                onPress={() => onChange(toggle(entry, selection))}
                testID="chip-selected-criteria"
              />
            ))}
          </ChoiceGroup>
        </View>
      )}
    </View>
  );
}
