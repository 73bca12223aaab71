/*
 * Holds what is inside the super like button and the send button, together with the styles of
 * their frames and row. The pressable part is left to whoever uses them, so that the same look can
 * serve in different places.
 */
import { StyleSheet } from 'react-native';

import { Centered } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSend } from '@/app/icons/chat';
import { IconStarSuperInvitation } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

// The tutorial shows the very same buttons.

export function SuperLikeFace({ size = 80 }: { size?: number }) {
  const frame = { width: size, height: size, viewBox: '0 2 86 51' };
  return <IconStarSuperInvitation isYellowStar style={frame} />;
}

export function SendFace() {
  const { getDico } = useDictionary();
  return (
    <>
      <PrimaryText color={LIGHT_COLORS.WHITE} fontFamily={STYLES.FONT_WORKSANS_M} size={20}>
        {getDico('send')}
      </PrimaryText>
      <Centered style={buttons.plane}>
        <IconSend color={LIGHT_COLORS.WHITE} />
      </Centered>
    </>
  );
}

/**
 * The constant assertion keeps values such as 'row' as literal types; widened to string, they
 * wouldn't fit a style.
 */
const button = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: SPACING.SPACE_16,
  borderColor: STYLES.NEUTRAL_BLUE_200,
} as const;

/**
 * Only the send button has flex: 1, so it takes the width that the super like button and the gap
 * leave over.
 */
export const buttons = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACE_24 },
  superLike: { ...button, overflow: 'hidden', backgroundColor: STYLES.GOLD_100 },
  send: { ...button, flex: 1, backgroundColor: LIGHT_COLORS.GREEN_500 },
  plane: { width: 42, height: 42 },
});
