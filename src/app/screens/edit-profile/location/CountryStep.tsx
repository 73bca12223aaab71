/*
 * Lets the member choose a country from the store's list and go on to the next step. The choice
 * lives with the caller, so it is still there when the member comes back from the city step.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { MissingList } from '@/app/components/failure/MissingList';
import { ListItemSelectCustom } from '@/app/components/fields/choices/ListItemSelectCustom';
import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { useDictionary } from '@/app/hooks/use-dictionary';

interface CountryStepProps {
  /**
   * The id of the chosen country. Empty means none yet, and keeps the button disabled.
   */
  country: string;
  onChange: (country: string) => void;
  onNext: () => void;
  onBack: () => void;
}

export function CountryStep({ country, onChange, onNext, onBack }: CountryStepProps) {
  const { getDico } = useDictionary();
  // A list that hasn't come and one that came empty are treated alike: MissingList takes the place
  // of the search.
  const countries = useSelector((state: ApplicationState) => state.countries.data);
  // The button looks only at the country, not at the list, so a choice made earlier lets the
  // member go on even while the list is missing.
  return (
    <EditorStep
      buttons={[
        {
          type: 'primary',
          title: 'i_continue',
          disabled: !country,
          onPress: onNext,
        },
      ]}
      onBack={onBack}
      subTitle={getDico('choose_a_country')}
      title={getDico('description_edit_2_my_profile')}
      titleScreen={getDico('Address')}
    >
      {!countries?.length ? (
        <MissingList name="countries" />
      ) : (
        <ListItemSelectCustom
          canSearch
          customStyleWrap={styles.list}
          data={countries}
          input={{ value: country, onChange: (id) => onChange(String(id)) }}
          isClearable
          isNeedSearchShow
          placeholder={getDico('search_country')}
          testID="country-search"
        />
      )}
    </EditorStep>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 0 } });
