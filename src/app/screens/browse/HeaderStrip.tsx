import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconClose } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface HeaderStripProps {
  text: string;
  link: string;
  onPressLink: () => void;
  onDismiss: () => void;
  testID: string;
}

/** A word about whoever is on display; hangs from the header. */
export function HeaderStrip({ text, link, onPressLink, onDismiss, testID }: HeaderStripProps) {
  const { getDico } = useDictionary();
  return (
    <Row style={styles.strip} testID={testID}>
      <View style={styles.texts}>
        <Span lineHeight={18}>{text}</Span>
        <Link
          color={STYLES.NEUTRAL_BLUE_900}
          font={STYLES.FONT_WORKSANS_B}
          onPress={onPressLink}
          text={link}
        />
      </View>
      <Touchable
        accessibilityLabel={getDico('close')}
        hitSlop={10}
        onPress={onDismiss}
        testID="icon-back"
      >
        <IconClose color={STYLES.NEUTRAL_BLUE_900} height={30} width={30} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: -SPACING.SPACE_32,
    left: 0,
    right: 0,
    gap: SPACING.SPACE_24,
    paddingTop: SPACING.SPACE_32 + SPACING.SPACE_12,
    paddingBottom: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_24,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.SEARCH_NOT_MATCH_BG,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
});
