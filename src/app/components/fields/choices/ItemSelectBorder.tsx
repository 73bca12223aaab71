/*
 * Draws one entry of a single or multiple choice as a rounded row with an optional flag, its name
 * and a check mark. It holds no state: "checked" comes from the parent, and a press hands the
 * whole entry back through callBack. The entry type is shared with the lists that use the row.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph } from '../../Glyph';
import { PrimaryText } from '../../text';
import { Flag } from '../countries/Flag';

export interface SelectOption {
  id: number | string;
  /** A dictionary key, or a name from the server. */
  name: string;
  /**
   * flagOf takes the first of these three that isn't empty. The row doesn't read them; it draws
   * only the flag passed as a prop.
   */
  flag?: string;
  flag_url_circle?: string;
  flag_url_high_quality?: string;
  /** Begins the group of the most chosen entries. */
  isHighlight?: boolean;
  /** A letter that heads a section; it can't be chosen. */
  isAlphabet?: boolean;
}

/**
 * Generic, so that callBack gets the same type of entry that was passed as data, with any further
 * fields.
 */
interface ItemSelectBorderProps<Option extends SelectOption> {
  data: Option;
  checked: boolean;
  /**
   * Also called for a row that is already checked. A parent that wants only changes has to compare
   * the ids itself.
   */
  callBack: (option: Option) => void;
  flag?: string;
  hasBorder?: boolean;
  /** "checkbox" where several may be chosen. */
  role?: 'radio' | 'checkbox';
  customColorCheckIcon?: string;
  /**
   * Comes last in the style list, so it can override the checked look too.
   */
  customStyleItem?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ItemSelectBorder<Option extends SelectOption>({
  data,
  checked,
  callBack,
  flag,
  hasBorder = false,
  role = 'radio',
  customColorCheckIcon = STYLES.GREEN_400,
  customStyleItem,
  testID,
}: ItemSelectBorderProps<Option>) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityRole={role}
      aria-checked={checked}
      onPress={() => callBack(data)}
      style={[styles.row, hasBorder && styles.bordered, checked && styles.checked, customStyleItem]}
      testID={testID ?? `option-${data.id}`}
    >
      {flag && <Flag url={flag} />}
      <PrimaryText
        fontFamily={checked ? STYLES.FONT_WORKSANS_SB : undefined}
        numberOfLines={1}
        style={styles.name}
      >
        {getDico(data.name)}
      </PrimaryText>
      {checked && <Glyph color={customColorCheckIcon} name="checkcircle" size={18} />}
    </Touchable>
  );
}

/**
 * The border is there in every state and merely transparent at first, so checking a row doesn't
 * change its size. The name keeps to one line and is cut when the check mark takes some of its
 * room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 48,
    paddingHorizontal: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: STYLES.TRANSPARENT,
  },
  bordered: { borderColor: STYLES.NEUTRAL_BLUE_200 },
  checked: { borderColor: STYLES.GREEN_400, backgroundColor: STYLES.GREEN_050 },
  name: { flex: 1 },
});
