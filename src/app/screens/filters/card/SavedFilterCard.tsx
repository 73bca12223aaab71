import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { Touchable } from '@/platform/touchable';

import { useReader } from '../member';
import { shared } from '../styles';
import type { FilterId, FilterValues } from '../values';
import { buildChips } from './chips';
import { FilterChip } from './FilterChip';

interface SavedFilterCardProps {
  id: FilterId | 'current_search';
  title?: string;
  values: FilterValues;
  onRemove?: (key: string) => void;
  onSelect?: () => void;
  /** Beside the title. */
  menu?: ReactNode;
}

const FIRST_CHIPS = 6;

/** A search, saved or under way, with a chip for each of its filters. */
export function SavedFilterCard(props: SavedFilterCardProps) {
  const { id, title, values, onRemove, onSelect, menu } = props;
  const reader = useReader();
  const [isExpanded, setIsExpanded] = useState(false);
  const chips = buildChips(values, reader);
  if (!chips.length && !menu) return null;
  const testID = `saved-filter-item-${id}`;

  return (
    <View style={[shared.card, shared.stack]} testID={onSelect ? 'saved-filter' : testID}>
      {/* Behind the content: a button may not hold the menu's. */}
      {onSelect && (
        <Touchable
          accessibilityLabel={title}
          onPress={onSelect}
          style={StyleSheet.absoluteFill}
          testID={testID}
        />
      )}
      <Row style={[shared.stack, styles.open]}>
        <View style={styles.title}>
          <PrimaryText numberOfLines={3} size={18} style={shared.title}>
            {title}
          </PrimaryText>
        </View>
        {menu}
      </Row>
      <View style={[shared.chips, styles.open]}>
        {(isExpanded ? chips : chips.slice(0, FIRST_CHIPS)).map(({ key, content }) => (
          <FilterChip
            key={key}
            content={content}
            onRemove={onRemove && (() => onRemove(key))}
            testID={`chip-${key}`}
          />
        ))}
        {chips.length > FIRST_CHIPS && (
          <Link
            hitSlop={6}
            onPress={() => setIsExpanded(!isExpanded)}
            testID={isExpanded ? 'show-less-criteria' : 'show-more-criteria'}
            text={reader.getDico(isExpanded ? 'show_less' : 'show_more')}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  open: { pointerEvents: 'box-none' },
  title: { flex: 1, pointerEvents: 'none' },
});
