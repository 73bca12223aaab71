/*
 * Draws the choice of a city for both ways of finding one, by name or by position. Text, list and
 * failure come from the caller; only the member's pick is kept here. Below the search field stands
 * one of four things: the waiting state, a note that nothing was found, the sentence about the
 * nearest city, or the list. Saving hands the whole city to the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { City } from '@dmrdev/valtry';
import { Pending } from '@/app/components/failure/Pending';
import { CheckList } from '@/app/components/fields/choices/CheckList';
import { NothingFound } from '@/app/components/fields/choices/search';
import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { TextInput } from '@/app/components/fields/TextInput';
import { TextRenderer } from '@/app/components/rich-text/TextRenderer';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

export interface CityStepExits {
  onSave: (city: City) => void;
  onBack: () => void;
}

interface CityStepProps extends CityStepExits {
  /**
   * The caller owns the text: what is typed shows only once onType has brought it back here.
   */
  text: string;
  onType: (text: string) => void;
  /** Missing until the server has answered. */
  cities?: City[];
  /**
   * Matters only while there are no cities; a list that is present is shown regardless.
   */
  hasFailed: boolean;
  onRetry: () => void;
  /** An empty list then means that there is no such city. */
  isAnswered: boolean;
  /** Counts as chosen until the member chooses another. */
  nearest?: City;
  /** A sentence about the nearest city stands in place of the list. */
  isGuess?: boolean;
}

export function CityStep({ cities, nearest, onSave, ...step }: CityStepProps) {
  const { getDico } = useDictionary();
  // Outlives a change of the list. With 5 as the nearest and 9 picked, a search that lists only 5
  // leaves nothing chosen and the button disabled, since the pick goes before the nearest; once 9
  // is listed again, it is chosen again.
  const [picked, setPicked] = useState<City>();
  // What the search has put out of sight isn't saved.
  const city = cities?.find(({ id }) => id === (picked ?? nearest)?.id);
  // The order of the cases counts: a missing list must be caught before its length is read, and an
  // empty one before the guess. An empty list without isAnswered falls through to a list with no
  // rows, so an untouched search doesn't claim that nothing was found.
  return (
    <EditorStep
      buttons={[
        { type: 'primary', title: 'save', disabled: !city, onPress: () => city && onSave(city) },
      ]}
      onBack={step.onBack}
      subTitle={getDico('choose_a_city')}
      title={getDico('i_live_in')}
      titleScreen={getDico('Address')}
    >
      <TextInput
        autoCorrect={false}
        clearable
        containerStyle={styles.search}
        onChangeText={step.onType}
        placeholder={capitalize(getDico('search_for_a_city'))}
        style={styles.typed}
        testID="search-city"
        value={step.text}
      />
      {!cities ? (
        <Pending hasFailed={step.hasFailed} onRetry={step.onRetry} />
      ) : step.isAnswered && !cities.length ? (
        <NothingFound />
      ) : step.isGuess && nearest ? (
        <TextRenderer boldTextProps={{ fontFamily: STYLES.FONT_WORKSANS_SB }} style={styles.below}>
          {getDico('you_appear_to_be_if_not_enter_your_city_manually', {
            name: `<b>${nearest.name}</b>`,
          })}
        </TextRenderer>
      ) : (
        <CheckList
          containerStyle={styles.below}
          data={cities}
          onChange={(id) => setPicked(cities.find((one) => one.id === id))}
          value={city?.id}
        />
      )}
    </EditorStep>
  );
}

const styles = StyleSheet.create({
  search: { height: 40 },
  typed: { paddingVertical: 0 },
  below: { marginTop: SPACING.SPACE_16 },
});
