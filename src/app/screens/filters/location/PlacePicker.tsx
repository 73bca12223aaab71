import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { flagOf } from '@/app/components/fields/choices/choosing';
import { ItemSelectBorder } from '@/app/components/fields/choices/ItemSelectBorder';
import { SearchBox } from '@/app/components/fields/choices/search';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIsFlat } from '@/app/hooks/use-is-flat';
import { scrollToTop } from '@/platform/page';

import type { Place } from '../values';

interface PlacePickerProps<Found extends Place> {
  /** A dictionary key. */
  placeholder: string;
  text: string;
  onType: (text: string) => void;
  places: Found[];
  chosen?: Place;
  onPick: (place: Found) => void;
  /** Of the list. */
  maxHeight?: number;
}

export const LOWEST = 200;

/** A search box, and under it the places that were found. */
export function PlacePicker<Found extends Place>(props: PlacePickerProps<Found>) {
  const { placeholder, text, onType, places, chosen, onPick, maxHeight = LOWEST } = props;
  const { getDico } = useDictionary();
  const box = useRef<View>(null);
  // On a phone held flat what is found would come below the edge of the page.
  const isOutOfSight = useIsFlat() && places.length > 0;
  useEffect(() => {
    if (isOutOfSight) scrollToTop(box.current);
  }, [isOutOfSight]);
  return (
    <>
      <View ref={box}>
        <SearchBox
          onChangeText={onType}
          placeholder={getDico(placeholder)}
          testID="input-place"
          value={text}
        />
      </View>
      {places.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={{ maxHeight }}>
          <ChoiceGroup question={getDico(placeholder)}>
            {places.map((place) => (
              <ItemSelectBorder
                key={place.id}
                callBack={onPick}
                checked={place.id === chosen?.id}
                data={place}
                flag={flagOf(place)}
              />
            ))}
          </ChoiceGroup>
        </ScrollView>
      )}
    </>
  );
}
