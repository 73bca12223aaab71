import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SwitchAnimated } from '@/app/components/fields/choices/SwitchAnimated';
import { Step } from '@/app/components/frames/Step';
import { Span } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING } from '@/app/theme';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { useScreenSize } from '@/platform/screen';

import { FilterChip } from '../card/FilterChip';
import type { FormBinding } from '../fields/FilterSection';
import { Retry } from '../fields/Retry';
import { shared } from '../styles';
import type { FilterValues, Place } from '../values';
import { DistanceField } from './DistanceField';
import { canApply, toPlaceValues, type Draft } from './draft';
import { LOWEST, PlacePicker } from './PlacePicker';
import { useNearbyCities, usePlaces } from './places';

interface LocationPageProps extends FormBinding {
  draft: Draft;
  setDraft: (draft: Draft) => void;
  onClose: () => void;
}

/** Either a distance around the member, or one country or city. */
export function LocationPage({ values, change, draft, setDraft, onClose }: LocationPageProps) {
  const { getDico } = useDictionary();
  const { cities, detected } = useNearbyCities();
  const [picked, setPicked] = useState((values.distance && values.currentLocation) || undefined);
  const centre = picked ?? detected;
  const { distance, isElsewhere, place } = draft;

  function setDistance(next?: number) {
    const leavesPlace = next && !distance && isElsewhere;
    setDraft(leavesPlace ? { distance: next, isElsewhere: false } : { ...draft, distance: next });
  }

  function switchElsewhere(isOn: boolean) {
    if (isOn && distance) change('distance', '');
    setDraft({ isElsewhere: isOn, distance: isOn ? undefined : distance });
  }

  function apply() {
    const chosen = toPlaceValues(draft, centre);
    for (const key of Object.keys(chosen) as (keyof FilterValues)[]) change(key, chosen[key]);
    onClose();
  }

  return (
    // On Android a window of its own hears no gestures without this.
    <GestureHandlerRootView style={shared.grow}>
      <Step
        buttons={[
          {
            type: 'primary',
            title: 'apply',
            disabled: !canApply(draft),
            onPress: apply,
            testID: 'btn-apply-location',
          },
        ]}
        onBack={onClose}
        styleBody={styles.body}
        titleScreen="location"
      >
        <KeyboardScroll
          bottomOffset={LOWEST}
          contentContainerStyle={shared.column}
          keyboardShouldPersistTaps="handled"
        >
          <Span textAlign="center">{`${getDico('refine_places_where_you_want_meet_someone')}.`}</Span>
          <DistanceField
            centre={centre}
            cities={cities}
            distance={distance}
            onChange={setDistance}
            onPick={setPicked}
          />
          <Span textAlign="center">{capitalize(getDico('or'))}</Span>
          <View style={[shared.frame, shared.stack]}>
            {place ? (
              <FilterChip
                content={place.name}
                onRemove={() => setDraft({ ...draft, place: undefined })}
                testID="chosen-place"
              />
            ) : (
              <SwitchAnimated
                containerStyle={shared.bare}
                label={getDico('choose_another_location')}
                onChange={switchElsewhere}
                testID="switch-choose-location"
                value={isElsewhere}
              />
            )}
            {isElsewhere && !place && (
              <PlaceSearch onPick={(found) => setDraft({ ...draft, place: found })} />
            )}
          </View>
        </KeyboardScroll>
      </Step>
    </GestureHandlerRootView>
  );
}

function PlaceSearch({ onPick }: { onPick: (place: Place) => void }) {
  const { getDico } = useDictionary();
  const [text, setText] = useState('');
  const { places, isNoneFound, retry } = usePlaces(text);
  const { top, bottom } = useSafeAreaInsets();
  // What the rest of the page leaves of the screen.
  const maxHeight = Math.max(LOWEST, useScreenSize().height - 520 - top - bottom);
  return (
    <>
      <PlacePicker
        maxHeight={maxHeight}
        onPick={({ id, name }) => onPick({ id, name })}
        onType={setText}
        placeholder="search_a_country_or_city"
        places={places}
        text={text}
      />
      {isNoneFound && <Span role="status">{getDico('no_data_found')}</Span>}
      {retry && <Retry onPress={retry} testID="places-retry" />}
    </>
  );
}

const styles = StyleSheet.create({
  body: { padding: 0, paddingTop: 0, marginTop: SPACING.SPACE_4 },
});
