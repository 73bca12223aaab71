/*
 * Explains in a centred modal what the criteria behind one chip mean. `Chip` passes the names it
 * covers and controls the visibility; the names pick the lines, while `type` decides only the
 * icon.
 */
import { StyleSheet } from 'react-native';

import { IconInCircleBox } from '@/app/components/containers';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconChildCriteria, IconMoonCriteria } from '@/app/icons/illustrations/invitations';
import { LIGHT_COLORS } from '@/app/theme';

import { shared } from '../styles';

/** What each criterion of a group means. */
const LINES = [
  ['hasChild', '👶', 'has_child'],
  ['accepting_my_children', '🤝', 'description_advanced_21_search'],
  ['first_dating_fantasy', '🧕', 'description_advanced_22_search'],
  ['religious_practice', '🙏', 'description_advanced_23_search'],
  ['veil', '🧕', 'description_advanced_24_search'],
  ['work_after_marriage', '🏡', 'description_advanced_25_search'],
  ['interests', '🧠', 'description_advanced_26_search'],
  ['character_traits', '❤️', 'description_advanced_27_search'],
];

interface InforGroupCriteriaProps {
  visible: boolean;
  onDismiss: () => void;
  type: 'child' | 'practicing';
  /**
   * Names as in the first column of `LINES`. The lines keep the table's order, not this one:
   * `['veil', 'hasChild']` shows `hasChild` first. A name without a row adds no line, and an empty
   * list leaves no lines under the title.
   */
  keys: string[];
}

/**
 * `modal` gathers the remaining props, `visible` and `onDismiss`, and passes them on unchanged.
 */
export function InforGroupCriteria({ type, keys, ...modal }: InforGroupCriteriaProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...modal}
      btnText="got_it"
      contentContainerStyle={styles.lines}
      icon={
        <IconInCircleBox color={LIGHT_COLORS.GREEN_400} size={80}>
          {type === 'child' ? <IconChildCriteria /> : <IconMoonCriteria />}
        </IconInCircleBox>
      }
      title={getDico('description_advanced_20_search')}
      titleStyle={shared.display}
    >
      {LINES.filter(([key]) => keys.includes(key)).map(([key, emoji, text]) => (
        <PrimaryText key={key}>{`${emoji} ${getDico(text)}`}</PrimaryText>
      ))}
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({ lines: { alignItems: 'flex-start', gap: 12 } });
