import type { ComponentProps } from 'react';

import { splitStringWithLinks } from '@/app/helpers/text';

import { PrimaryText, type TextStyleProps } from '../text';

interface TextWithLinksProps extends ComponentProps<typeof PrimaryText> {
  /** With its links between anchor tags. */
  text: string;
  /** What each of them does, in their order. */
  onPressLinks: (() => void)[];
  /** Where they look different from the text by more than a line. */
  linkProps?: TextStyleProps;
}

export const TextWithLinks = ({ text, onPressLinks, linkProps, ...look }: TextWithLinksProps) => (
  <PrimaryText {...look}>
    {splitStringWithLinks(text).map((part, i) =>
      i % 2 ? (
        <PrimaryText
          key={i}
          {...look}
          accessibilityRole="link"
          onPress={onPressLinks[(i - 1) / 2]}
          textDecorationLine="underline"
          {...linkProps}
        >
          {part}
        </PrimaryText>
      ) : (
        part
      ),
    )}
  </PrimaryText>
);
