import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { ContactRequest } from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { atSize } from '@/app/helpers/at-size';
import { responsiveFontWidth } from '@/app/helpers/screen';
import { capitalize } from '@/app/helpers/text';
import { usePictureRetry } from '@/app/hooks/use-picture-retry';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

const HEIGHT = 200;

interface SentInvitationCardProps {
  item: ContactRequest;
  onPress: () => void;
}

/** Half a row wide, and the whole of it when alone. */
export function SentInvitationCard({ item: { from }, onPress }: SentInvitationCardProps) {
  const { attempt, onError } = usePictureRetry();
  const name = from?.login || from?.firstName || from?.name || '';
  const uri = atSize(from?.primaryPhoto?.url || from?.thumbnail, HEIGHT);
  return (
    <Touchable
      accessibilityLabel={name}
      activeOpacity={0.85}
      onPress={onPress}
      style={styles.card}
      testID="card-sent-invitation"
    >
      {uri ? (
        <Image
          accessibilityLabel=""
          contentFit="cover"
          key={attempt}
          onError={onError}
          source={{ uri }}
          style={styles.picture}
          testID="photo-sent-invitation"
        />
      ) : (
        <Centered aria-hidden style={[styles.picture, styles.placeholder]}>
          <PrimaryText style={styles.initial}>{capitalize([...name][0])}</PrimaryText>
        </Centered>
      )}
      <PrimaryText numberOfLines={1} style={styles.name} testID="name-sent-invitation">
        {name}
      </PrimaryText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: '40%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SAPPHIRE_300,
    backgroundColor: STYLES.SAPPHIRE_200,
  },
  picture: { height: HEIGHT },
  placeholder: { backgroundColor: '#a3b795' },
  initial: {
    fontSize: Math.min(120, responsiveFontWidth(31)),
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
    color: 'rgba(255, 255, 255, 0.48)',
  },
  name: {
    padding: SPACING.SPACE_12,
    fontSize: 14,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_BLUE_950,
  },
});
