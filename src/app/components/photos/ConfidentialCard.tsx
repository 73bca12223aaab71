import { StyleSheet, View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { Toggle } from '../fields/choices/Toggle';
import { PrimaryText } from '../text';

interface ConfidentialCardProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  testID?: string;
}

export function ConfidentialCard({
  isOn,
  onChange,
  testID = 'switch-confidential',
}: ConfidentialCardProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Toggle
          label={getDico('confidential_mode')}
          onChange={onChange}
          testID={testID}
          value={isOn}
        />
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>
          {getDico('confidential_mode')}
        </PrimaryText>
      </View>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} lineHeight={20} size={14}>
        {getDico('your_face_will_be_blurred_on_photos')}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACE_8,
    marginVertical: SPACING.SPACE_24,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.GREEN_100,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
});
