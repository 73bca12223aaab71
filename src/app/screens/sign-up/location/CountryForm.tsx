/*
 * Has the member choose a country from the store's list and then sends them to CityForm to search
 * in it. A choice is written to the answers at once, whereas the city is emptied only on
 * confirming. If the list is absent or empty, MissingList takes its place.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { MissingList } from '@/app/components/failure/MissingList';
import { ListItemSelectCustom } from '@/app/components/fields/choices/ListItemSelectCustom';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSearchWhite } from '@/app/icons/navigation';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer } from '../steps';

export function CountryForm({ navigation }: ScreenProps<'CountryForm'>) {
  const { getDico } = useDictionary();
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  // The empty default stands for no choice yet: it gives the list a defined value and keeps the
  // continue button disabled.
  const [country = '', setCountry] = useAnswer<string>('country');
  const [, setCity] = useAnswer<''>('city');

  function confirm() {
    // A city saved earlier may lie in another country, so it is emptied before the search starts
    // afresh.
    setCity('');
    // isSearch keeps CityForm from proposing the first city it gets, which would be arbitrary
    // within a whole country.
    navigation.navigate('CityForm', { country, isSearch: true });
  }

  return (
    <SignUpStep
      buttons={[continueButton(confirm, { disabled: !country })]}
      progress={getValueProcessStep('FromForm')}
      subTitle={getDico('choose_a_country')}
      title="description_edit_2_my_profile"
    >
      {!countries?.length ? (
        <MissingList name="countries" />
      ) : (
        <ListItemSelectCustom
          IconStartSearch={
            <IconSearchWhite color={STYLES.NEUTRAL_BLUE_700} height={14} width={14} />
          }
          canSearch
          checkIconColor={STYLES.GREEN_400}
          customPlaceholderColor={STYLES.NEUTRAL_BLUE_700}
          customStyleItem={styles.country}
          customStyleWrap={styles.list}
          data={countries}
          input={{ value: country, onChange: (id) => setCountry(String(id)) }}
          isClearable
          isNeedSearchShow
          placeholder={getDico('search_country')}
          searchInputContainerStyle={styles.search}
          testID="country-search"
        />
      )}
    </SignUpStep>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 0 },
  search: { height: 52 },
  country: { marginBottom: 10 },
});
