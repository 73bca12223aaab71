import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { ClientConfiguration, type Utilisateur } from '@dmrdev/valtry';
import { BtnGreen } from '@/app/components/button-shells';
import { ImageClip } from '@/app/components/member-photo/ImageClip';
import { BtnTextWhite, StyledText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { Navigation } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Card } from '../Card';
import { useOpenProfile } from '../use-open-profile';
import { matchCard, useMatchSize } from './match-size';

/** The first of the day's matches; the button leads through all of them. */
export function MatchCard({ matches }: { matches: Utilisateur[] }) {
  const { getDico } = useDictionary();
  const navigation = useNavigation<Navigation>();
  const openProfile = useOpenProfile();
  const [first] = matches;

  const openMatches = () =>
    openProfile(first, () =>
      navigation.navigate('Profile', {
        uuid: first.uuid,
        guest: first,
        navigateFrom: 'PerfectMatch',
        listUuid: matches.map(({ uuid }) => uuid),
        listByArray: matches.map(({ listBy }) => listBy),
        hideSkip: false,
        currentIndex: 0,
      }),
    );

  return (
    <Card
      // The day has two; whoever was seen is gone.
      aside={
        matches.length <= 2 && (
          <StyledText style={styles.counter}>{matches.length === 2 ? '1/2' : '2/2'}</StyledText>
        )
      }
      style={matchCard}
      testID="perfect-match"
      title={getDico('super_matches_of_the_day')}
    >
      <MatchPhoto member={first} onPress={openMatches} />
      <BtnGreen onPress={openMatches} testID="perfect-match-profile-btn">
        <BtnTextWhite>{getDico('i_discover_my_match')}</BtnTextWhite>
      </BtnGreen>
    </Card>
  );
}

function MatchPhoto({ member, onPress }: { member: Utilisateur; onPress: () => void }) {
  const { getDico } = useDictionary();
  const { width, height } = useMatchSize();
  const { name, age, city, primaryPhoto, photoPrivate, listBy } = member;
  const { mode } = ClientConfiguration.getInstance().getConfigs();
  const isTrial = mode === 'stage' || mode === 'preprod';
  const description = [`${age} ${getDico('years_old')}`, city].filter(Boolean).join(', ');
  return (
    <Touchable
      accessibilityLabel={`${name}, ${description}`}
      activeOpacity={0.9}
      onPress={onPress}
      style={[styles.photo, { width, height }]}
    >
      <ImageClip
        char={name?.charAt(0)}
        displayHeight={height}
        displayWidth={width}
        photo={primaryPhoto}
        // No more will come than this list tells.
        photoPrivate={photoPrivate ?? false}
      />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} style={styles.shade}>
        <StyledText
          color={LIGHT_COLORS.WHITE}
          fontFamily={STYLES.FONT_RECIFEDISPLAY_B}
          lineHeight={28}
          size={24}
        >
          {name}
        </StyledText>
        <StyledText color={LIGHT_COLORS.WHITE} lineHeight={20} numberOfLines={5} size={14}>
          {description}
        </StyledText>
      </LinearGradient>
      {isTrial && <StyledText style={styles.origin}>{listBy}</StyledText>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  counter: { fontSize: 14, lineHeight: 26, color: STYLES.NEUTRAL_BLUE_700 },
  photo: { borderRadius: SPACING.SPACE_16, overflow: 'hidden' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: SPACING.SPACE_16,
    paddingTop: SPACING.SPACE_48,
    gap: 4,
  },
  origin: {
    position: 'absolute',
    top: SPACING.SPACE_8,
    right: SPACING.SPACE_8,
    fontSize: 10,
    color: LIGHT_COLORS.WHITE,
  },
});
