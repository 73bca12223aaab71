import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { PrimaryText, type TextStyleProps } from '../text';
import { splitAtTokens } from './tokens';

type PieceProps = TextStyleProps & TextProps;

interface TextRendererProps {
  children?: string | null;
  textProps?: PieceProps;
  style?: StyleProp<TextStyle>;
  regularTextProps?: PieceProps;
  boldTextProps?: PieceProps;
  onClickBold?: () => void;
}

/** Draws the bold marks and line breaks of a dictionary text. */
export function TextRenderer({
  children,
  textProps,
  style,
  regularTextProps,
  boldTextProps,
  onClickBold,
}: TextRendererProps) {
  if (!children) return null;
  const looks = { regular: regularTextProps, bold: boldTextProps, break: textProps };
  return (
    <PrimaryText {...textProps} style={style}>
      {splitAtTokens(children).map(({ text, kind }, i) => (
        <PrimaryText
          key={i}
          {...looks[kind]}
          {...(kind === 'bold' && onClickBold && { onPress: onClickBold, role: 'link' })}
        >
          {text}
        </PrimaryText>
      ))}
    </PrimaryText>
  );
}
