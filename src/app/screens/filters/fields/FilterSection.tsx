import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Row } from '@/app/components/containers';
import { SwitchAnimated } from '@/app/components/fields/choices/SwitchAnimated';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING } from '@/app/theme';

import { shared } from '../styles';
import type { Change, FilterValues } from '../values';

interface FilterSectionProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** On either side of the title. */
  left?: ReactNode;
  right?: ReactNode;
  testID: string;
  children: ReactNode;
}

export const FilterSection = ({ title, left, right, children, ...section }: FilterSectionProps) => (
  <View style={[shared.card, styles.section]} testID={section.testID}>
    <Row style={shared.stack}>
      {left}
      <PrimaryText
        accessibilityRole="header"
        size={18}
        style={[shared.title, shared.grow, section.titleStyle]}
      >
        {title}
      </PrimaryText>
      {right}
    </Row>
    {children}
  </View>
);

/** The form that a field reads and writes. */
export interface FormBinding {
  values: FilterValues;
  change: Change;
}

const SWITCHES = {
  online: ['switch-online', 'online', 'search_only_online'],
  birthDay: ['switch-birthday', 'same_birthday'],
  recentProfil: ['switch-new-members', 'new_members', 'search_only_new_members'],
  pictures: [
    'switch-require-photo',
    'description_advance_2_search',
    'description_advance_3_search',
  ],
};

export function FilterSwitchField({
  name,
  values,
  change,
}: FormBinding & { name: keyof typeof SWITCHES }) {
  const { getDico } = useDictionary();
  const [testID, label, content] = SWITCHES[name];
  return (
    <SwitchAnimated
      containerStyle={shared.bare}
      content={content && getDico(content)}
      label={getDico(label)}
      onChange={(isOn) => change(name, isOn)}
      testID={testID}
      value={values[name]}
    />
  );
}

const styles = StyleSheet.create({ section: { gap: SPACING.SPACE_24 } });
