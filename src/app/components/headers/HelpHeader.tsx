/*
 * Wraps a whole screen: a bar with a back button, a centre and a right button, and the children
 * under it. The safe area leaves out its top edge, and the bar adds that inset to its own padding,
 * so the bar's white background reaches up behind the status bar. HelpHeader keeps the fields for
 * the left and the centre and gives the rest to RightButton, which decides what stands on the
 * right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { isSelvane } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconTextSelvane, IconTextVindara } from '@/app/icons/brand';
import { IconHelpModal } from '../modals/IconHelpModal';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { CustomStatusBar } from '../CustomStatusBar';
import { Glyph } from '../Glyph';
import { RoundBackButton } from './RoundBackButton';

interface HelpHeaderProps {
  children?: ReactNode;
  styleContainer?: StyleProp<ViewStyle>;
  /**
   * Without it the left side holds an empty view as wide as the button.
   */
  goBack?: () => void;
  /** In place of the brand's name. */
  elementCenter?: ReactNode;
  /**
   * Takes precedence over isHelpIcon: with both set, the close button is shown.
   */
  closeAction?: () => void;
  isHelpIcon?: boolean;
  /**
   * Has an effect just where the help icon is shown, so it needs isHelpIcon and no closeAction.
   */
  onOpenHelpLink?: () => void;
}

/** A whole screen under a bar with the brand's name. */
export function HelpHeader({
  children,
  styleContainer,
  goBack,
  elementCenter,
  ...right
}: HelpHeaderProps) {
  // Read here because the bar pads itself; adding "top" to the edges of the safe area as well
  // would count the inset twice.
  const { top } = useSafeAreaInsets();
  return (
    <CustomStatusBar propsSafeAreaProvider={{ style: styles.fill }}>
      <SafeAreaView edges={BELOW_BAR} style={[styles.screen, styleContainer]}>
        <View style={[styles.bar, { paddingTop: top + SPACING.SPACE_8 }]}>
          {goBack ? <RoundBackButton onPress={goBack} /> : <View style={styles.button} />}
          {elementCenter ?? (isSelvane ? <IconTextSelvane /> : <IconTextVindara />)}
          <RightButton {...right} />
        </View>
        {children}
      </SafeAreaView>
    </CustomStatusBar>
  );
}

/** The bar itself lies under the status bar. */
const BELOW_BAR = ['left', 'right', 'bottom'] as const;

/**
 * Picks one of three: close, help, or an empty place.
 */
function RightButton({
  closeAction,
  isHelpIcon,
  onOpenHelpLink,
}: Pick<HelpHeaderProps, 'closeAction' | 'isHelpIcon' | 'onOpenHelpLink'>) {
  const { getDico } = useDictionary();
  if (closeAction)
    return (
      <Touchable
        accessibilityLabel={getDico('close')}
        hitSlop={15}
        onPress={closeAction}
        style={styles.button}
        testID="help-button"
      >
        <Glyph name="close" size={22} color={STYLES.NEUTRAL_BLUE_900} />
      </Touchable>
    );
  if (isHelpIcon) return <IconHelpModal onOpenHelpLink={onOpenHelpLink} />;
  // The empty view keeps the width of 40 on this side. The bar spreads its items apart, so without
  // it the centre would slide to the right edge.
  return <View style={styles.button} />;
}

/**
 * The size of 40 by 40 matches RoundBackButton, which keeps the two sides of the bar in balance;
 * change both together.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  screen: { flex: 1, backgroundColor: STYLES.SAPPHIRE_050 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.SPACE_16,
    paddingBottom: 16,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  button: {
    width: 40,
    height: 40,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
