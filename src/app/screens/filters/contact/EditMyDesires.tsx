/*
 * Lays out the screen on which a member limits who may contact them by age and by country. The
 * values and actions come from `useContactFilters`; what is edited here stays local until the
 * right button calls `validate`, while reset sends at once. Switching a filter, resetting and
 * validating all pass through `withPhoto`, whereas changing an age or opening the country picker
 * does not. While a request runs, `isBusy` disables the reset link and is passed to the submit
 * buttons as their loading state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { isOn, MAX_AGE, MIN_AGE, type ApplicationState } from '@dmrdev/valtry';
import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { RowSpace } from '@/app/components/containers';
import { MissingList } from '@/app/components/failure/MissingList';
import { Flag } from '@/app/components/fields/countries/Flag';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { Link } from '@/app/components/Link';
import { IconHelpModal } from '@/app/components/modals/IconHelpModal';
import { PrimaryText, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLogoEditProfile } from '@/app/icons/settings';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING } from '@/app/theme';

import { shared } from '../styles';
import { ChooseAgeFilter } from './ChooseAgeFilter';
import { FilterBox } from './FilterBox';
import { PageHead } from './PageHead';
import { useContactFilters } from './use-contact-filters';

/** Where a member decides who may write to them. */
export function EditMyDesires({ navigation }: ScreenProps<'EditMyDesires'>) {
  const { getDico } = useDictionary();
  // Takes the action as a function, so callers hand over a reference such as `actions.reset`, not
  // the result of calling it.
  const withPhoto = usePhotoRule();
  // Each age picker takes the other's value as one end of its range: with 25 as minimum and 40 as
  // maximum, the first gets MIN_AGE to 40 and the second 25 to MAX_AGE, so the ranges don't let
  // the bounds cross. While `isAgeKnown` is false there is nothing to edit, and a `MissingList`
  // stands in place of the age box.
  const { isAgeKnown, byAge, minAge, maxAge, ...others } = useContactFilters();
  const { byCountry, countries, isBusy, ...actions } = others;
  const origins = useSelector((state: ApplicationState) => state.origins.data);
  // The stored switch, not the edited one: turning the box on here doesn't change it until the
  // store holds the new state.
  const isInForce = useSelector(({ monprofil }: ApplicationState) =>
    isOn(monprofil.monprofil.countryFilter?.enable),
  );
  // Flags of the edited choice, in the order of the origins list and not of picking. A country
  // without `flag_url` is left out, and with the stored filter off the result is empty.
  const flags = origins?.filter(
    ({ country_code, flag_url }) => isInForce && flag_url && countries.value.includes(country_code),
  );

  return (
    <View style={shared.page} testID="screen-contact-filters">
      <DefaultHeader right={<IconHelpModal />} title={getDico('my_desires')} />
      <ScrollView contentContainerStyle={shared.column}>
        <PageHead
          icon={<IconLogoEditProfile />}
          text={getDico('decide_who_can_talk_to_you')}
          title={getDico('my_desires')}
        />
        <RowSpace style={styles.heading}>
          <PrimaryText accessibilityRole="header" style={shared.title}>
            {getDico('filters')}
          </PrimaryText>
          <Link
            disabled={isBusy}
            onPress={() => withPhoto(actions.reset)}
            testID="btn-contact-filters-reset"
            text={getDico('my_account_reset')}
          />
        </RowSpace>
        {isAgeKnown ? (
          <FilterBox
            isOn={byAge.value}
            kind="age"
            onSwitch={() => withPhoto(() => byAge.set(!byAge.value))}
          >
            <Span>{getDico('between')}</Span>
            <ChooseAgeFilter
              age={minAge.value}
              label={getDico('min')}
              onChange={minAge.set}
              range={[MIN_AGE, maxAge.value]}
              testID="dropdown-age-filter-min"
            />
            <Span>{getDico('years_and')}</Span>
            <ChooseAgeFilter
              age={maxAge.value}
              label={getDico('max')}
              onChange={maxAge.set}
              range={[minAge.value, MAX_AGE]}
              testID="dropdown-age-filter-max"
            />
            <Span>{`${getDico('years_old')}.`}</Span>
          </FilterBox>
        ) : (
          <MissingList name="ageFilter" />
        )}
        <FilterBox
          isOn={byCountry.value}
          kind="country"
          onSwitch={() => withPhoto(actions.switchCountries)}
        >
          <View style={styles.flags} testID="container-country-filter-flags">
            {flags?.map(({ id, flag_url }) => (
              <Flag key={id} size={16} url={flag_url} />
            ))}
          </View>
          <Link
            onPress={actions.chooseCountries}
            testID="btn-country-filter-modify"
            text={getDico('age_filter_config')}
            textDecorationLine="underline"
          />
        </FilterBox>
      </ScrollView>
      <TwoButtonSubmit
        loading={isBusy}
        onPressLeftButton={() => navigation.goBack()}
        onPressRightButton={() => withPhoto(actions.validate)}
        testIDLeft="btn-contact-filters-cancel"
        testIDRight="btn-contact-filters-validate"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: SPACING.SPACE_16 },
  flags: { maxWidth: '60%', flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACE_4 },
});
