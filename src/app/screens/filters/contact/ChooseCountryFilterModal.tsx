import { useRef, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { displayError, type ApplicationState } from '@dmrdev/valtry';
import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { MissingList } from '@/app/components/failure/MissingList';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { ItemSelectBorder } from '@/app/components/fields/choices/ItemSelectBorder';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { IconHelpModal } from '@/app/components/modals/IconHelpModal';
import { PrimaryText } from '@/app/components/text';
import {
  formatOriginData,
  type PickerItem,
  VALUE_KEEP_ON_MYSELF_ORIGIN,
  VALUE_NO_MATTER_ORIGIN,
} from '@/app/helpers/origins';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCountryFilterMyAccount } from '@/app/icons/settings';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { SPACING } from '@/app/theme';
import { FlashList } from '@/platform/list';
import { useScreenSize } from '@/platform/screen';

import { shared } from '../styles';
import { useAnswer } from '../use-answer';
import { ChosenCountries } from './ChosenCountries';
import { PageHead } from './PageHead';

const NO_COUNTRIES = [VALUE_KEEP_ON_MYSELF_ORIGIN, VALUE_NO_MATTER_ORIGIN];

/** Passes over a list that moves only because its own height has changed. */
function useScrolled(onScrolled: () => void) {
  const last = useRef<{ height?: number; y?: number }>({});
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const before = last.current;
    const { height } = nativeEvent.layoutMeasurement;
    const { y } = nativeEvent.contentOffset;
    last.current = { height, y };
    if ((before.height ?? height) === height && before.y !== y) onScrolled();
  };
}

/** The countries whose members may write. */
export function ChooseCountryFilterModal(modal: ModalComponentProps<'chooseCountryFilter'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const answer = useAnswer(modal);
  const origins = useSelector((state: ApplicationState) => state.origins.data);
  const countryCode = useSelector(
    ({ monprofil }: ApplicationState) => monprofil.monprofil.countryCode ?? '',
  );
  const [codes, setCodes] = useState(modal.params.selectedCountries);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const handleScroll = useScrolled(() => setIsCollapsed(true));
  const countries = formatOriginData(origins, { countryCode, ignoreIds: NO_COUNTRIES }).filter(
    (country) => country.countryCode,
  );

  const isCodeOf = (country: PickerItem) => (code: string) =>
    code.toUpperCase() === country.countryCode.toUpperCase();
  const isChosen = (country: PickerItem) => codes.some(isCodeOf(country));
  function toggle(country: PickerItem) {
    const others = codes.filter((code) => !isCodeOf(country)(code));
    setCodes(isChosen(country) ? others : [...codes, country.countryCode]);
  }

  function validate() {
    if (codes.length) answer({ action: 'select', data: codes });
    else dispatch(displayError('please_select_one_option_to_validate'));
  }

  // On a short screen the list needs the icon's place.
  const hasRoom = useScreenSize().height > 640;
  const close = () => modal.onDismiss();
  return (
    <View style={shared.page} testID="modal-choose-country">
      <View testID="header-choose-country">
        <DefaultHeader
          onBackPress={close}
          right={<IconHelpModal onOpenHelpLink={close} onPress={close} />}
        />
      </View>
      <View style={styles.body}>
        <PageHead
          icon={hasRoom && <IconCountryFilterMyAccount />}
          text={`${getDico('description_select_country_of_your_choice')}.`}
          title={getDico('select_country_of_your_choice')}
        />
        <ChosenCountries
          count={codes.length}
          countries={countries.filter(isChosen)}
          isCollapsed={isCollapsed}
          onCollapse={setIsCollapsed}
          onRemove={toggle}
        />
        <PrimaryText accessibilityRole="header" style={shared.title}>
          {getDico('all_countries')}
        </PrimaryText>
        <ChoiceGroup multiple question={getDico('all_countries')} style={styles.list}>
          <FlashList
            data={countries}
            keyExtractor={({ id }) => String(id)}
            ListEmptyComponent={<MissingList name="origins" />}
            onScroll={handleScroll}
            renderItem={({ item }) => (
              <ItemSelectBorder
                callBack={toggle}
                checked={isChosen(item)}
                customStyleItem={styles.row}
                data={item}
                flag={item.flag}
                hasBorder
                role="checkbox"
                testID={`country-option-${item.countryCode}`}
              />
            )}
            testID="list-all-country"
          />
        </ChoiceGroup>
      </View>
      <TwoButtonSubmit
        onPressLeftButton={close}
        onPressRightButton={validate}
        testIDLeft="btn-choose-country-cancel"
        testIDRight="btn-choose-country-validate"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: SPACING.SPACE_12, padding: SPACING.SPACE_24, paddingVertical: 4 },
  list: { flex: 1 },
  row: { marginBottom: SPACING.SPACE_8 },
});
