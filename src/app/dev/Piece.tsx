/*
 * Frames one sample of the kit under its name. Piece leaves the size to the caller's style, while
 * Screen reuses it with a fixed, bordered box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SubName } from '../components';
import { STYLES } from '../theme';

interface PieceProps {
  name: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Piece = ({ name, children, style }: PieceProps) => (
  <View style={styles.piece}>
    <SubName>{name}</SubName>
    <View style={style}>{children}</View>
  </View>
);

/** A whole page, made small enough to stand among others. */
export const Screen = ({ name, children }: PieceProps) => (
  <Piece name={name} style={styles.screen}>
    {children}
  </Piece>
);

/**
 * The fixed height bounds a page that would stretch, and overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  piece: { gap: 8 },
  screen: {
    height: 620,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    overflow: 'hidden',
  },
});
