import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { Avatar } from '@/app/components/portraits/Avatar';
import { PrimaryText } from '@/app/components/text';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

const PORTRAIT = widthPercentageToDP(37.87);
const WAVE = widthPercentageToDP(61.34);

interface LoadingProps {
  /** Given when there is nobody to wait for. */
  openFilter?: () => void;
}

/** Waves go out from the member's own picture until there is somebody to show. */
export function Loading({ openFilter }: LoadingProps) {
  const { getDico } = useDictionary();
  const thumbnail = useSelector(({ monprofil }: ApplicationState) => monprofil.monprofil.thumbnail);
  const entity = useSelector(({ sharedInfo }: ApplicationState) => sharedInfo.entity);
  return (
    <Centered style={styles.area} testID="search-loading">
      {[0, 800].map((animationDelay) => (
        <Animated.View key={animationDelay} style={[styles.wave, spreading, { animationDelay }]} />
      ))}
      <Avatar borderRadius={PORTRAIT} entity={entity} size={PORTRAIT} thumbnail={thumbnail} />
      {openFilter && (
        <View style={styles.nobody} testID="search-nobody">
          <PrimaryText textAlign="center">{getDico('no_potential_matches')}</PrimaryText>
          <Link onPress={openFilter} text={getDico('adjust_your_filters')} />
        </View>
      )}
    </Centered>
  );
}

const spreading: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0.6, transform: [{ scale: 0.6 }] },
    to: { opacity: 0, transform: [{ scale: 1 }] },
  },
  animationDuration: 1600,
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  area: { flex: 1, paddingBottom: 32 },
  nobody: {
    position: 'absolute',
    bottom: SPACING.SPACE_48,
    left: SPACING.SPACE_24,
    right: SPACING.SPACE_24,
    alignItems: 'center',
    gap: SPACING.SPACE_16,
  },
  wave: {
    position: 'absolute',
    width: WAVE,
    height: WAVE,
    borderRadius: WAVE,
    opacity: 0,
    backgroundColor: STYLES.SAPPHIRE_500,
  },
});
