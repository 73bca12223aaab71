import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { FilterModal } from '@/app/components/fields/editors/FilterModal';

import { describeDistance } from '../card/chips';
import { FilterChip } from '../card/FilterChip';
import type { FormBinding } from '../fields/FilterSection';
import { OpeningRow } from '../fields/OpeningRow';
import { useReader } from '../member';
import { shared } from '../styles';
import { readPlace, type Draft } from './draft';
import { LocationPage } from './LocationPage';

/** Where to search: sums the choice up, and opens the page on which it is made. */
export function Location({ values, change }: FormBinding) {
  const reader = useReader();
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  const [isOpen, setIsOpen] = useState(false);
  const [draft, setDraft] = useState<Draft>({});
  const place = readPlace(values, countries);
  const distance = values.distance || undefined;

  function open() {
    const wasEverOn = draft.isElsewhere !== undefined;
    setDraft({ distance, place, isElsewhere: place ? true : wasEverOn ? false : undefined });
    setIsOpen(true);
  }

  function removePlace() {
    setDraft({ isElsewhere: false });
    change('country', '');
    change('city', '');
  }

  return (
    <View>
      <View style={shared.stack}>
        <OpeningRow
          hint={place || distance ? undefined : reader.getDico('search_by_location')}
          onPress={open}
          testID="btn-location"
          title={reader.getDico('location')}
        />
        {(place || distance) && (
          <FilterChip
            content={place ? place.name : describeDistance(distance!, reader)}
            onRemove={place ? removePlace : () => change('distance', '')}
            testID="location-summary"
          />
        )}
      </View>
      <FilterModal onDismiss={() => setIsOpen(false)} testID="modal-location" visible={isOpen}>
        <LocationPage
          change={change}
          draft={draft}
          onClose={() => setIsOpen(false)}
          setDraft={setDraft}
          values={values}
        />
      </FilterModal>
    </View>
  );
}
