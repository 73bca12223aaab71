/*
 * Draws the card of one contact filter, with its title, a help button, a switch and a sentence on
 * its effect. The kind picks the texts, the test ids and the explanation that the help button
 * opens through `MainContext`. The card keeps no state: the switch reports to the parent, and the
 * settings passed as children are mounted only while the filter is on.
 */
import { use, type ReactNode } from 'react';
import { View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Toggle } from '@/app/components/fields/choices/Toggle';
import { PrimaryText, Span } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCircleQuestionProfile } from '@/app/icons/navigation';
import { MainContext } from '@/app/modals/main/MainContext';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { shared } from '../styles';

/**
 * `as const` keeps each `type` a literal instead of a plain string, so that it can serve as
 * `typeDescription`. These values are keys of the texts in the explanation modal.
 */
const KINDS = {
  age: {
    type: 'AGE_FILTER',
    title: 'age_filter',
    text: 'only_profiles_in_the_range_you_choose_can_contact_you',
  },
  country: {
    type: 'COUNTRY_FILTER',
    title: 'country_filter',
    text: 'only_profiles_that_are_based_in_the_countries_you_choose_can_contact_you',
  },
} as const;

interface FilterBoxProps {
  kind: keyof typeof KINDS;
  isOn: boolean;
  /**
   * Takes no new value: the parent works it out from its own state and may refuse the change, in
   * which case `isOn` stays as it was.
   */
  onSwitch: () => void;
  /** Its settings, shown while it is on. */
  children: ReactNode;
}

export function FilterBox({ kind, isOn, onSwitch, children }: FilterBoxProps) {
  const { getDico } = useDictionary();
  const { showModal } = use(MainContext);
  const { type, title, text } = KINDS[kind];
  const label = capitalize(getDico(title));
  return (
    <View style={[shared.card, shared.stack]} testID={`container-${kind}-filter`}>
      <Row style={shared.stack}>
        <View style={[shared.chips, shared.grow]}>
          <PrimaryText style={shared.title}>{label}</PrimaryText>
          <Touchable
            accessibilityLabel={`${getDico('help')}: ${label}`}
            hitSlop={12}
            onPress={() =>
              showModal('criteriaFilterExplain', { isDisplayInfor: true, typeDescription: type })
            }
            testID={`btn-${kind}-filter-info`}
          >
            <IconCircleQuestionProfile />
          </Touchable>
        </View>
        <Toggle label={label} onChange={onSwitch} testID={`switch-${kind}-filter`} value={isOn} />
      </Row>
      <Span color={STYLES.NEUTRAL_BLUE_700}>{getDico(text)}</Span>
      {isOn && (
        <View style={shared.chips} testID={`container-${kind}-filter-active`}>
          {children}
        </View>
      )}
    </View>
  );
}
