import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { getCountries, type ApplicationState } from '@dmrdev/valtry';
import { EditorStep, ListItemSelectCustom } from '@/app/components';
import { Pending } from '@/app/components/failure/Pending';
import { useDictionary } from '@/app/hooks';

interface CountryStepProps {
  country: string;
  onChange: (country: string) => void;
  onNext: () => void;
  onBack: () => void;
}

export function CountryStep({ country, onChange, onNext, onBack }: CountryStepProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { data, isFetching, error } = useSelector((state: ApplicationState) => state.countries);
  const isMissing = !data?.length;
  useEffect(() => {
    if (isMissing) dispatch(getCountries());
  }, [isMissing, dispatch]);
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
      {isMissing ? (
        <Pending
          hasFailed={Boolean(error) && !isFetching}
          onRetry={() => dispatch(getCountries())}
        />
      ) : (
        <ListItemSelectCustom
          canSearch
          customStyleWrap={styles.list}
          data={data}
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
