import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconAuthencity, IconKeyHole, IconSecurity } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

const BENEFITS = [
  { Icon: IconSecurity, title: 'security', text: 'secure_access_account' },
  { Icon: IconAuthencity, title: 'authenticity', text: 'ensure_authenticity_account' },
  { Icon: IconKeyHole, title: 'connection_speed', text: 'connect_faster_with_phone' },
];

/** What a verified account is good for, row by row. */
export function Benefits() {
  const { getDico } = useDictionary();
  return BENEFITS.map(({ Icon, title, text }) => (
    <View key={title} style={styles.benefit}>
      <View style={styles.icon}>
        <Icon />
      </View>
      <View style={styles.texts}>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>{getDico(title)}</PrimaryText>
        <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14}>
          {getDico(text)}
        </PrimaryText>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_16 },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
});
