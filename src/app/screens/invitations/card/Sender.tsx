import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Avatar } from '@/app/components/portraits/Avatar';
import { Name, PrimaryText } from '@/app/components/text';
import { atSize } from '@/app/helpers/at-size';
import { formatDateLocale } from '@/app/helpers/dates';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { IconSmallStar } from '@/app/icons/premium';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { getTime } from '../rows';
import type { CardProps } from './types';

const SIZE = 64;

/** By the side that began: a man's own invitation is in his list because she accepted it. */
const TAGS: Partial<Record<number, { text: string; color: string; backgroundColor: string }>> = {
  1: { text: 'accepted', color: STYLES.GREEN_500, backgroundColor: STYLES.GREEN_100 },
  2: { text: 'received', color: STYLES.GOLD_500, backgroundColor: STYLES.GOLD_100 },
};

export function Sender({ item, viewer, actions, isSuper }: CardProps & { isSuper: boolean }) {
  const { getDico } = useDictionary();
  const date = formatDateLocale(getTime(item, viewer.isMan), 'DD MMM, HH:mm', useLocale());
  const { name, thumbnail, isHijab, age, city, country } = item.from ?? {};
  const tag = viewer.isMan ? TAGS[item.initBy ?? 0] : undefined;
  return (
    <Touchable onPress={() => actions.onOpen(item)} style={styles.row} testID="invitation-sender">
      <Avatar
        borderRadius={SIZE / 2}
        entity={viewer.isMan ? 2 : 1}
        isHijab={isHijab}
        size={SIZE}
        thumbnail={atSize(thumbnail, SIZE)}
      />
      <View style={styles.facts}>
        <Row style={[styles.line, tag && styles.wrapping]}>
          <Name numberOfLines={1} style={styles.name} testID="invitation-name">
            {name}
          </Name>
          <Row style={styles.line}>
            {tag && (
              <PrimaryText
                color={tag.color}
                style={[styles.tag, { backgroundColor: tag.backgroundColor }]}
              >
                {getDico(tag.text)}
              </PrimaryText>
            )}
            {isSuper && <IconSmallStar />}
          </Row>
        </Row>
        <PrimaryText numberOfLines={2} size={14}>
          {[age && `${age} ${getDico('years_old')}`, city, country].filter(Boolean).join(', ')}
        </PrimaryText>
        {date ? (
          <Row style={styles.line}>
            <Glyph color={STYLES.NEUTRAL_BLUE_700} name="clock" size={14} />
            <PrimaryText color={STYLES.NEUTRAL_BLUE_700} size={12}>
              {date}
            </PrimaryText>
          </Row>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  facts: { flex: 1, gap: 2 },
  line: { gap: SPACING.SPACE_4 },
  // The tag rather takes a line of its own than the end of her name.
  wrapping: { flexWrap: 'wrap' },
  name: { flexShrink: 1, maxWidth: '100%' },
  tag: {
    flexShrink: 0,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: SPACING.SPACE_8,
    borderRadius: 10,
    fontSize: 12,
    fontFamily: STYLES.FONT_WORKSANS_SB,
  },
});
