import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Avatar, Centered } from '@/app/components';
import { widthPercentageToDP } from '@/app/helpers';
import { STYLES } from '@/app/theme';

const PORTRAIT = widthPercentageToDP(37.87);
const WAVE = widthPercentageToDP(61.34);

/** Waves go out from the member's own picture until there is somebody to show. */
export function Loading() {
  const thumbnail = useSelector(({ monprofil }: ApplicationState) => monprofil.monprofil.thumbnail);
  const entity = useSelector(({ sharedInfo }: ApplicationState) => sharedInfo.entity);
  return (
    <Centered style={styles.area} testID="search-loading">
      {[0, 800].map((animationDelay) => (
        <Animated.View key={animationDelay} style={[styles.wave, spreading, { animationDelay }]} />
      ))}
      <Avatar borderRadius={PORTRAIT} entity={entity} size={PORTRAIT} thumbnail={thumbnail} />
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
  wave: {
    position: 'absolute',
    width: WAVE,
    height: WAVE,
    borderRadius: WAVE,
    opacity: 0,
    backgroundColor: STYLES.SAPPHIRE_500,
  },
});
