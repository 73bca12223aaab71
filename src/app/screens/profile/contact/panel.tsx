/*
 * Draws the white sheet at the foot of a profile, together with a heading and a row for buttons
 * that can be put inside it. The pieces hold no state and know nothing of invitations beyond their
 * names; the content comes from the caller. Sheet and heading ask the same question about the
 * screen's height, so both turn compact together at 640 or less.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

interface WithChildren {
  children: ReactNode;
}

/** On the smallest phones the panel would cover half of the photo. */
const useHasRoom = () => useScreenSize().height > 640;

interface PanelProps extends WithChildren {
  /** Of the notice that the content has to stay above. */
  bottomInfoHeight: number;
  /** Between the two. */
  gap?: number;
  testID: string;
}

/** Lies on the bottom edge of a profile. */
export function Panel({ children, bottomInfoHeight, gap = 16, testID }: PanelProps) {
  const hasRoom = useHasRoom();
  // A height of 0 means that there is no notice, and the padding is a fixed 48. With a notice of
  // 60 and a gap of 24 it is 84 on a tall screen, but 76 on a low one, where the gap is held at
  // 16.
  const paddingBottom = bottomInfoHeight ? bottomInfoHeight + (hasRoom ? gap : 16) : 48;
  return (
    <View style={[styles.panel, !hasRoom && styles.lowPanel, { paddingBottom }]} testID={testID}>
      {children}
    </View>
  );
}

/**
 * The hook stands first in its expression and so runs at each render; placed behind the `&&` it
 * would break the order of hooks.
 */
export const InvitationHeading = ({ children }: WithChildren) => (
  <PrimaryText style={[styles.heading, !useHasRoom() && styles.smallHeading]}>
    {children}
  </PrimaryText>
);

/**
 * With 'space-between' a single child would stick to the left end, which `isCentred` avoids.
 */
export const ButtonRow = ({ children, isCentred }: WithChildren & { isCentred?: boolean }) => (
  <Row justifyContent={isCentred ? 'center' : 'space-between'} style={styles.row}>
    {children}
  </Row>
);

/**
 * `lowPanel` and `smallHeading` only override some keys of the base styles, so they have to come
 * after them in the style arrays.
 */
const styles = StyleSheet.create({
  panel: {
    paddingTop: SPACING.SPACE_32,
    paddingHorizontal: SPACING.SPACE_24,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
    boxShadow: `0 -2px 12px ${STYLES.SHADOW_COLOR_2}`,
  },
  lowPanel: { paddingTop: SPACING.SPACE_12 },
  heading: {
    alignSelf: 'center',
    maxWidth: '70%',
    marginBottom: SPACING.SPACE_16,
    fontSize: 24,
    lineHeight: 28,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
  smallHeading: {
    maxWidth: '100%',
    marginBottom: SPACING.SPACE_8,
    fontSize: 18,
    lineHeight: 22,
  },
  row: { gap: SPACING.SPACE_24 },
});
