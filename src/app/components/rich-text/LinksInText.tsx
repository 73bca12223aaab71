import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { STYLES } from '@/app/theme';

import { StyledText } from '../text';
import { extractLinksFromString, withoutTags } from './links';
import { useOpenLink } from './use-open-link';

interface LinksInTextProps {
  /** Only of the dictionary or the service: a link of another member's must not open. */
  text: string;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** Called first when a link is pressed. */
  clearData?: () => void;
}

export function LinksInText({ text, textStyle, linkStyle, clearData }: LinksInTextProps) {
  const openLink = useOpenLink();
  const links = extractLinksFromString(text);
  return (
    <StyledText style={[styles.text, textStyle]}>
      {links.length === 0 && withoutTags(text)}
      {links.map(({ href, linkText, beforeMatch, afterMatch }, i) => [
        beforeMatch,
        <StyledText
          key={i}
          accessibilityRole="link"
          onPress={() => {
            clearData?.();
            openLink(href);
          }}
          style={[styles.text, styles.link, linkStyle]}
        >
          {linkText}
        </StyledText>,
        afterMatch,
      ])}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: STYLES.FONT_WORKSANS_M },
  link: { textDecorationLine: 'underline' },
});
