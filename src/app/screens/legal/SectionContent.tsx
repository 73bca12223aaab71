/*
 * Draws one item of a legal document: an optional title, then a body, set beside a dot if the item
 * is a bullet. Body picks the drawing by the kind of content. Only plain and rich texts can have
 * links; titles, tables and entries are written as they are.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';

import { BaseText, PrimaryText, SubMenuText } from '@/app/components/text';
import { STYLES } from '@/app/theme';

import type { LegalSectionItem } from './format';
import { HyperlinkText } from './HyperlinkText';
import { Table } from './Table';
import { LegalTextStyles } from './text-styles';

/**
 * Shared with the page and the legal notice, so that headings and lines keep one left edge.
 */
export const MARGIN = 24;

interface SectionContentProps extends LegalSectionItem {
  /** Without it the addresses in a paragraph stay plain text. */
  linkStyle?: TextStyle;
}

/** One item of a legal text. */
export function SectionContent(item: SectionContentProps) {
  // The hollow flag is enough by itself to make a bullet, and it wins if both are set.
  const { title, isIconCircleBox, isIconCircleBoxOutLine: isHollow } = item;
  return (
    <View style={styles.item}>
      {title ? <SubMenuText style={styles.title}>{title}</SubMenuText> : null}
      {isIconCircleBox || isHollow ? (
        <View style={[styles.bulletRow, isHollow && styles.indented]}>
          <View style={[styles.dot, isHollow && styles.hollow]} />
          <View style={styles.beside}>
            <Body {...item} />
          </View>
        </View>
      ) : (
        <Body {...item} />
      )}
    </View>
  );
}

function Body({ content, cssContent, linkStyle }: SectionContentProps) {
  // Gives a bare string or pieces of text, so the result has to stand inside a text component.
  const write = (text: string) =>
    linkStyle ? <HyperlinkText customLinkStyle={linkStyle} valueText={text} /> : text;
  // The string goes first: the checks below read kind, which only the object contents have.
  if (typeof content === 'string')
    return <PrimaryText style={cssContent}>{write(content)}</PrimaryText>;
  if (content.kind === 'table') return <Table {...content} />;
  if (content.kind === 'rich')
    return (
      <PrimaryText style={content.style}>
        {content.runs.map(({ text, bold }, i) => (
          <BaseText key={i} style={bold && LegalTextStyles.bold}>
            {write(text)}
          </BaseText>
        ))}
      </PrimaryText>
    );
  // An empty subtitle or text leaves no blank line, and the space of 16 stands only between
  // entries, not above the first.
  return content.entries.map(({ subTitle, subContent }, i) => (
    <View key={i} style={i > 0 && styles.nextEntry}>
      {subTitle ? <PrimaryText size={13}>{subTitle}</PrimaryText> : null}
      {subContent ? <PrimaryText>{subContent}</PrimaryText> : null}
    </View>
  ));
}

/**
 * The 18 below an item is what the negative margins in LegalTextStyles count on: pulling the next
 * item up by 15 leaves 3. Change them together.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: MARGIN, paddingBottom: 18 },
  title: { marginBottom: 16, fontSize: 20, color: STYLES.NEUTRAL_BLUE_900 },
  bulletRow: { flexDirection: 'row' },
  indented: { marginHorizontal: 16 },
  dot: {
    width: 6,
    height: 6,
    marginTop: 8,
    marginRight: 8,
    borderRadius: 3,
    backgroundColor: STYLES.BLACK,
  },
  hollow: { borderWidth: 1, borderColor: STYLES.BLACK, backgroundColor: STYLES.TRANSPARENT },
  beside: { flex: 1 },
  nextEntry: { marginTop: 16 },
});
