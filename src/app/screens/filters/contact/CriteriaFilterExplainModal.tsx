/*
 * Explains one contact filter in a modal: a title, an icon and two lines, the first marked green
 * for those admitted and the second red for those kept out. The same layout has two uses, told
 * apart by `isDisplayInfor`. As plain information its button only closes it; otherwise the button
 * answers with `selectCountry`, on which the hook behind the contact filters opens the country
 * picker.
 */
import { StyleSheet, View } from 'react-native';

import { IconInBox, Row } from '@/app/components/containers';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { PrimaryText } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBirthday } from '@/app/icons/boxed';
import { IconCountryFilterMyAccount } from '@/app/icons/settings';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { STYLES } from '@/app/theme';

import { shared } from '../styles';
import { useAnswer } from '../use-answer';

/**
 * Keyed by the `typeDescription` that the opener passes. `FilterBox` sends the age and country
 * keys, so a key renamed here must be renamed there too.
 */
const TEXTS = {
  COUNTRY_FILTER: { title: 'country_filter', admitted: 'description_1_country_filter' },
  AGE_FILTER: { title: 'age_filter', admitted: 'description_1_age_filter' },
  PHOTO_FILTER: { title: 'photo_filtre', admitted: 'description_1_photo_filter' },
};

/** Whom a contact filter lets through, and whom it keeps out. */
export function CriteriaFilterExplainModal(modal: ModalComponentProps<'criteriaFilterExplain'>) {
  // Opened without params, it is the country prompt: `isDisplayInfor` is undefined, hence falsy,
  // and the type falls back to `COUNTRY_FILTER`.
  const { isDisplayInfor, typeDescription = 'COUNTRY_FILTER' } = modal.params ?? {};
  const { getDico } = useDictionary();
  const answer = useAnswer(modal);
  const { title, admitted } = TEXTS[typeDescription];
  // Pairs of a text key and the colour of its bullet. The text also serves as the React key, so
  // the two must differ.
  const lines = [
    [admitted, STYLES.GREEN_400],
    ['description_2_country_filter', STYLES.CRIMSON_400],
  ];
  return (
    <InfoModalStyle
      btnTestID="btn-explain-filter-modal-action"
      btnText={isDisplayInfor ? 'i_understand' : 'my_account_select_countries'}
      headIcon={
        <IconInBox>
          {typeDescription === 'AGE_FILTER' ? (
            <IconBirthday color={STYLES.GOLD_300} />
          ) : (
            <IconCountryFilterMyAccount />
          )}
        </IconInBox>
      }
      onDismiss={modal.onDismiss}
      onPress={() => (isDisplayInfor ? modal.onDismiss() : answer({ action: 'selectCountry' }))}
      showAction
      title={capitalize(getDico(title))}
    >
      <View style={styles.lines} testID="modal-explain-filter-description">
        {lines.map(([text, backgroundColor]) => (
          <Row key={text} alignItems="flex-start" style={shared.stack}>
            <View style={[styles.bullet, { backgroundColor }]} />
            <PrimaryText lineHeight={22} style={shared.grow}>
              {getDico(text)}
            </PrimaryText>
          </Row>
        ))}
      </View>
    </InfoModalStyle>
  );
}

const styles = StyleSheet.create({
  lines: { alignSelf: 'stretch', gap: 12 },
  bullet: { width: 8, height: 8, marginTop: 7, borderRadius: 4 },
});
