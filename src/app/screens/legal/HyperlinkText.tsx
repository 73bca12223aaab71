/*
 * Turns a string into plain pieces and tappable links. The split puts addresses at odd places even
 * when the text begins with one, as an empty piece then comes first. The words shown and the
 * target opened are both worked out from the same raw piece.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import { BaseText } from '@/app/components/text';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { STYLES } from '@/app/theme';

import { getLinkTarget, getLinkText, splitAtAddresses } from './links';

interface HyperlinkTextProps {
  valueText: string;
  customLinkStyle?: TextStyle;
}

/** Makes links of the addresses. Stands inside a text, and takes its look from it. */
export const HyperlinkText = ({ valueText, customLinkStyle }: HyperlinkTextProps) =>
  splitAtAddresses(valueText).map((piece, i) =>
    i % 2 === 0 ? (
      piece
    ) : (
      <BaseText
        key={i}
        accessibilityRole="link"
        onPress={() => void openLinkInappbrowser(getLinkTarget(piece))}
        style={[styles.link, customLinkStyle]}
      >
        {getLinkText(piece)}
      </BaseText>
    ),
  );

/**
 * The caller's style comes after this one, so its colour wins.
 */
const styles = StyleSheet.create({
  link: { color: STYLES.SEA_400, textDecorationLine: 'underline' },
});
