/*
 * Lets the member confirm a proposed city or search for one. What is typed goes to useCities, and
 * its result decides both what the body shows and which id counts as the city; that id is saved as
 * an answer only on confirming. The route's params tell the two ways in apart: without them the
 * search is about the surroundings, while CountryForm sends a country and isSearch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pending } from '@/app/components/failure/Pending';
import { CheckList } from '@/app/components/fields/choices/CheckList';
import type { Choice } from '@/app/components/fields/choices/choosing';
import { NothingFound } from '@/app/components/fields/choices/search';
import { TextInput } from '@/app/components/fields/TextInput';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { capitalize, splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer, useNextStep } from '../steps';
import { useCities } from './use-cities';

/** The nearest city is proposed until the member types; in a chosen country they search. */
export function CityForm({ navigation, route: { params } }: ScreenProps<'CityForm'>) {
  const { getDico } = useDictionary();
  // Undefined means untouched, which differs from an emptied field: once the member has typed or
  // cleared anything, the proposal doesn't come back.
  const [typed, setTyped] = useState<string>();
  // Holds an id, not a city, and outlives a change of search: a pick that drops out of the list
  // counts again when a later search brings it back.
  const [picked, setPicked] = useState<Choice>();
  const [, setCity] = useAnswer<Choice>('city');
  const { cities, isLoading, retry } = useCities(typed ?? '', params?.country);
  const goOn = useNextStep();

  // Stays undefined while the cities are missing or the list is empty, so the body falls through
  // to its other cases.
  const proposed = !params?.isSearch && typed === undefined ? cities?.at(0) : undefined;
  // What the search has put out of sight isn't saved; until it has ended the pick counts.
  const chosen = cities ? cities.find(({ id }) => id === picked)?.id : picked;
  // The two don't compete on the screen, since the list to pick from is shown only when there is
  // no proposal. With neither, the continue button is disabled.
  const city = proposed?.id ?? chosen;

  function confirm() {
    setCity(city);
    goOn();
  }

  // The order of the cases in the body matters. A proposal replaces the list; missing cities mean
  // waiting, or a failure with a retry once isLoading is false; only then can the length tell a
  // list from an empty result.
  return (
    <SignUpStep
      buttons={[continueButton(confirm, { disabled: !city })]}
      progress={getValueProcessStep('FromForm')}
      subTitle={getDico('choose_a_city')}
      title="i_live_in"
    >
      <TextInput
        autoCorrect={false}
        bgActiveColorIconClose={cities?.length ? STYLES.GREEN_500 : STYLES.NEUTRAL_BLUE_900}
        clearable
        onChangeText={setTyped}
        placeholder={capitalize(getDico('search_for_a_city'))}
        testID="search-city"
        value={proposed?.name ?? typed ?? ''}
      />
      <View style={styles.below}>
        {proposed ? (
          <Proposal name={proposed.name} />
        ) : !cities ? (
          <Pending hasFailed={!isLoading} onRetry={retry} />
        ) : cities.length ? (
          <CheckList data={cities} onChange={setPicked} value={picked} />
        ) : (
          <>
            <NothingFound />
            {!params?.isSearch && (
              // A device may be wrong about where it is, and only what is near is known here.
              <Link
                color={STYLES.GREEN_500}
                font={STYLES.FONT_WORKSANS_SB}
                onPress={() => navigation.navigate('CountryForm')}
                style={styles.elsewhere}
                testID="choose-country"
                text={getDico('choose_a_country')}
                textDecorationLine="underline"
              />
            )}
          </>
        )}
      </View>
    </SignUpStep>
  );
}

function Proposal({ name }: { name: string }) {
  const { getDico } = useDictionary();
  // The bold tags around the name let the text be split into alternating parts. In "You are in
  // Lyon. If not", part 0 is "You are in ", part 1 is "Lyon" and part 2 the rest, so odd parts get
  // the heavier font.
  const text = getDico('you_appear_to_be_if_not_enter_your_city_manually', {
    name: `<b>${name}</b>`,
  });
  return (
    <PrimaryText style={[styles.hint, styles.proposal]}>
      {splitTitleBold(text).map((part, i) => (
        <PrimaryText
          key={i}
          fontFamily={i % 2 ? STYLES.FONT_WORKSANS_SB : undefined}
          style={styles.hint}
        >
          {part}
        </PrimaryText>
      ))}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({
  below: { flex: 1, marginTop: SPACING.SPACE_16 },
  elsewhere: { alignSelf: 'center' },
  proposal: { marginTop: SPACING.SPACE_8, marginHorizontal: SPACING.SPACE_16 },
  hint: { fontSize: 12, lineHeight: 18, color: STYLES.NEUTRAL_BLUE_600 },
});
