import { StyleSheet } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

import { UNDER_SWITCHER } from '../InvitationTabSwitcher';

/** Lies over the top of a scrolled list. */
export const ScrollCaption = ({ text, isShown }: { text: string; isShown: boolean }) => (
  <Animated.View aria-hidden style={[styles.band, fading, { opacity: isShown ? 1 : 0 }]}>
    <PrimaryText color={STYLES.NEUTRAL_BLUE_700} size={12} textAlign="center">
      {text}
    </PrimaryText>
  </Animated.View>
);

const fading: CSSTransitionProperties = { transitionProperty: 'opacity', transitionDuration: 200 };

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    padding: SPACING.SPACE_12,
    paddingTop: UNDER_SWITCHER + SPACING.SPACE_12,
    pointerEvents: 'none',
    backgroundColor: STYLES.WHITE,
  },
});
