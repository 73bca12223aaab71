/*
 * Draws one heart and hands its `dataReact` to `onClickEmoji` when pressed. Whether it shows, is
 * dimmed or can be pressed is decided by the `Hearts` values passed in, while the guard against
 * double taps is each heart's own.
 */
import { useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PressableTint } from '@/app/components/buttons/pressables';
import { useDictionary } from '@/app/hooks/use-dictionary';
import IconHeart from '@/app/icons/IconHeart';
import type { DataReact } from '@/app/screens/inviting/params';
import { isDarkMode, LIGHT_COLORS, STYLES } from '@/app/theme';

import type { Hearts } from '../contact/use-hearts';

interface ReactionBoxProps extends Hearts {
  /** What this heart is about. */
  dataReact: DataReact;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds. After a press at 0, one at 300 is dropped and one at 600 goes through, since a
 * dropped press doesn't restart the count.
 */
const SECOND_TAP = 500;

/** Dictionary keys. */
const LABELS = { photo: 'like_the_photo', summary: 'like_the_bio', content: 'like_the_answer' };

/** The heart on a photo, the bio or an answer: it is how a member makes contact. */
export function ReactionBox({ dataReact, style, ...hearts }: ReactionBoxProps) {
  const { canReaction, disabled, viewOnly, greyOut, onClickEmoji } = hearts;
  const { getDico } = useDictionary();
  const lastPress = useRef(0);
  // Has to stay below the hooks, which React needs in the same order on every render. A disabled
  // heart is still drawn, only dimmed.
  if (!canReaction && !disabled) return null;

  function press() {
    if (Date.now() - lastPress.current < SECOND_TAP) return;
    lastPress.current = Date.now();
    onClickEmoji(dataReact);
  }

  // `viewOnly` blocks the press without dimming, while `greyOut` dims and leaves the press
  // working.
  return (
    <PressableTint
      accessibilityLabel={getDico(LABELS[dataReact.kindReact])}
      disabled={disabled || viewOnly}
      hitSlop={8}
      onPress={press}
      style={[styles.disc, (disabled || greyOut) && styles.dimmed, style]}
      testID={`heart-${dataReact.kindReact}`}
    >
      <IconHeart color={LIGHT_COLORS.WHITE} isFull />
    </PressableTint>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(132, 142, 159, 0.32)',
    backgroundColor: STYLES.SUCCESS_500,
  },
  dimmed: {
    borderColor: isDarkMode ? 'rgba(255, 255, 255, 0.16)' : 'rgba(203, 213, 226, 0.26)',
    backgroundColor: 'rgba(132, 142, 159, 0.6)',
  },
});
