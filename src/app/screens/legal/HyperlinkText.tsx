import { BaseText } from '@/app/components/text';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';

import { getLinkTarget, getLinkText, splitAtAddresses } from './links';

interface HyperlinkTextProps {
  text: string;
  /** Without a colour the addresses stay plain text. */
  linkColour?: string;
}

/** Stands inside a text, and takes its look from it. */
export function HyperlinkText({ text, linkColour }: HyperlinkTextProps) {
  if (!linkColour) return text;
  return splitAtAddresses(text).map((piece, i) =>
    i % 2 === 0 ? (
      piece
    ) : (
      <BaseText
        key={i}
        accessibilityRole="link"
        onPress={() => void openLinkInappbrowser(getLinkTarget(piece))}
        style={{ color: linkColour, textDecorationLine: 'underline' }}
      >
        {getLinkText(piece)}
      </BaseText>
    ),
  );
}
