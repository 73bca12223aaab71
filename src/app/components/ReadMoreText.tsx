import { useState } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import { Link } from './Link';
import { PrimaryText } from './text';

interface ReadMoreTextProps {
  textDisplayed: string;
  numberOfLines?: number;
  /** Dictionary keys. */
  readMoreText?: string;
  showLessText?: string;
  textStyle?: StyleProp<TextStyle>;
  toggleTextStyle?: StyleProp<TextStyle>;
}

/** A long text that shows its first lines until the member asks for the rest. */
export function ReadMoreText({
  textDisplayed,
  numberOfLines = 3,
  readMoreText = 'see_more',
  showLessText = 'show_less',
  textStyle,
  toggleTextStyle,
}: ReadMoreTextProps) {
  const { getDico } = useDictionary();
  const [isOpen, setOpen] = useState(false);
  const [heights, setHeights] = useState({ whole: 0, shown: 0 });
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((known) => ({ ...known, [part]: layout.height }));

  const isCut = heights.whole > heights.shown + 1;
  return (
    <View>
      <PrimaryText
        numberOfLines={isOpen ? undefined : numberOfLines}
        onLayout={measure('shown')}
        style={textStyle}
      >
        {textDisplayed}
      </PrimaryText>
      <PrimaryText aria-hidden onLayout={measure('whole')} style={[textStyle, styles.unseen]}>
        {textDisplayed}
      </PrimaryText>
      {(isCut || isOpen) && (
        <Link
          accessibilityRole="button"
          color={LIGHT_COLORS.WHITE}
          font={STYLES.FONT_WORKSANS_R}
          onPress={() => setOpen(!isOpen)}
          text={getDico(isOpen ? showLessText : readMoreText)}
          textDecorationLine="underline"
          textStyle={toggleTextStyle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
