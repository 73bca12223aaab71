import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { Utilisateur } from '@dmrdev/valtry';
import { PhotoImage } from '@/app/components/member-photo/PhotoImage';
import { PrimaryText } from '@/app/components/text';
import { Skeleton } from '@/app/components/waiting/Skeleton';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface MemberCardProps {
  member: Utilisateur;
  onPress: () => void;
}

export function MemberCard({ member, onPress }: MemberCardProps) {
  const { getDico } = useDictionary();
  const { name, age, city, thumbnail } = member;
  return (
    <Touchable
      accessibilityLabel={[name, age, city].filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}
      testID="recommend-profile-item"
    >
      <View style={styles.photo}>
        <PhotoImage
          char={name?.charAt(0)}
          source={{ uri: thumbnail }}
          style={styles.photo}
          useFastImage
        />
        <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.6)']} style={styles.shade} />
        <PrimaryText numberOfLines={1} style={styles.name}>
          {name}
        </PrimaryText>
      </View>
      <PrimaryText numberOfLines={1} style={styles.line}>
        {age} {getDico('years_old')}
      </PrimaryText>
      <PrimaryText numberOfLines={1} style={[styles.line, styles.city]}>
        {city}
      </PrimaryText>
    </Touchable>
  );
}

export const MemberCardPlaceholder = () => <Skeleton style={[styles.card, styles.placeholder]} />;

export const CARD_HEIGHT = 199;

const styles = StyleSheet.create({
  card: { width: 120, height: CARD_HEIGHT, marginRight: SPACING.SPACE_8 },
  placeholder: { borderRadius: SPACING.SPACE_16 },
  photo: { width: 120, height: 160, borderRadius: SPACING.SPACE_16, overflow: 'hidden' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 64 },
  name: {
    position: 'absolute',
    left: SPACING.SPACE_8,
    right: SPACING.SPACE_8,
    bottom: SPACING.SPACE_8,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: LIGHT_COLORS.WHITE,
  },
  line: { marginTop: 4, fontSize: 12, lineHeight: 16, textAlign: 'center' },
  city: { marginTop: 0, color: STYLES.NEUTRAL_BLUE_700 },
});
