/*
 * Puts a switch at the end of a row, after an optional icon, a label and a small text, with room
 * for more below. It takes the switch's own props and passes them on whole, so the value and its
 * changes run directly between the parent and the switch. The label is used twice: as visible text
 * and as the switch's spoken name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { SPACING, STYLES } from '@/app/theme';

import { PrimaryText } from '../../text';
import { Toggle, type ToggleProps } from './Toggle';

export interface SwitchAnimatedProps extends ToggleProps {
  /** Small, below the label. */
  content?: ReactNode;
  /** Before the label, such as an icon. */
  left?: ReactNode;
  /** Below the row, in its whole width. */
  belowContent?: ReactNode;
  /** The side with a dividing line, and the side with a gap. */
  border?: 'top' | 'bottom';
  /**
   * Independent of the border, so a line at the top can go with a gap at the bottom.
   */
  margin?: 'top' | 'bottom';
  /**
   * Applied last, so it can override the line, the gap and the padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Used only where content is a text; an element keeps its own style.
   */
  contentStyle?: StyleProp<TextStyle>;
}

/** A labelled row with a switch. */
export const SwitchAnimated = ({
  content,
  left,
  belowContent,
  border,
  margin,
  containerStyle,
  labelStyle,
  contentStyle,
  ...toggle
}: SwitchAnimatedProps) => (
  <View style={[styles.box, border && lines[border], margin && gaps[margin], containerStyle]}>
    <View style={styles.row}>
      {left}
      <View style={styles.texts}>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={labelStyle}>
          {toggle.label}
        </PrimaryText>
        {typeof content === 'string' ? (
          <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={12} style={contentStyle}>
            {content}
          </PrimaryText>
        ) : (
          content
        )}
      </View>
      <Toggle {...toggle} />
    </View>
    {belowContent}
  </View>
);

const styles = StyleSheet.create({
  box: { padding: SPACING.SPACE_16, borderColor: STYLES.GREEN_050 },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: SPACING.SPACE_4, marginRight: SPACING.SPACE_16 },
});
/**
 * Looked up by the value of "border", so the keys must match its options. The colour comes from
 * the box, which shows no line until a width is set here.
 */
const lines = StyleSheet.create({ top: { borderTopWidth: 1 }, bottom: { borderBottomWidth: 1 } });
/**
 * Looked up by "margin" in the same way.
 */
const gaps = StyleSheet.create({
  top: { marginTop: SPACING.SPACE_8 },
  bottom: { marginBottom: SPACING.SPACE_8 },
});
