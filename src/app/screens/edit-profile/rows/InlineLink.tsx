import { PrimaryText, type TextStyleProps } from '@/app/components/text';
import { STYLES } from '@/app/theme';

interface InlineLinkProps extends TextStyleProps {
  onPress: () => void;
  children: string;
}

/** Some words of a sentence that can be pressed. */
export const InlineLink = (props: InlineLinkProps) => (
  <PrimaryText
    fontFamily={STYLES.FONT_WORKSANS_SB}
    role="link"
    textDecorationLine="underline"
    {...props}
  />
);
