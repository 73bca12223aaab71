/*
 * Draws the row that stands for a field on the page: icon, label, answer, and a chevron or another
 * mark at the right. It decides by comparing texts whether the answer is missing, and then shows a
 * badge beside the label. The answer itself is one line of text, or names with flags that wrap as
 * needed. The card look and the icon slot are exported, so that a switch row can match these rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconRightEditMyProfile } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { Flag } from '../countries/Flag';

interface FilterListItemProps {
  label?: string;
  /** A text, or names with their flags. */
  value?: string | { name: string; urlImage?: string }[];
  /** A value that equals it is no answer. */
  placeholder?: string;
  onTouch: () => void;
  /**
   * A finished element, not a function, in spite of the name.
   */
  renderLeftFilterItem?: ReactNode;
  /** In place of the chevron. */
  iconRight?: ReactNode;
  /**
   * Hides the line of the answer only; the badge still shows when the answer is missing.
   */
  isHiddenValue?: boolean;
  testID?: string;
}

/** The row of a field: what is asked, and the answer or a badge that asks for one. */
export function FilterListItem(props: FilterListItemProps) {
  const { value, placeholder, renderLeftFilterItem: icon } = props;
  const { getDico } = useDictionary();
  // Compares with the translated text, so callers must pass the same dictionary entry and not its
  // key. A list of names never equals a text and so never gets the badge.
  const isEmpty = value === getDico('to_fill') || value === placeholder;
  // Without a placeholder, "Chess" gets a line and no badge, while the "to fill" text gets the
  // badge and no line. With a placeholder the line stays in both cases.
  const hasValueLine = !props.isHiddenValue && Boolean(placeholder || (value && !isEmpty));
  return (
    <Touchable onPress={props.onTouch} style={[fieldCard, styles.row]} testID={props.testID}>
      {icon && <FieldIcon>{icon}</FieldIcon>}
      <View style={styles.texts}>
        <View style={styles.line}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={styles.label}>
            {props.label}
          </PrimaryText>
          {isEmpty && (
            <View style={styles.badge} testID="field-to-fill">
              <PrimaryText size={12}>{getDico('to_fill')}</PrimaryText>
            </View>
          )}
        </View>
        {hasValueLine && <Answer value={value} />}
      </View>
      {props.iconRight ?? (
        <IconRightEditMyProfile color={STYLES.GREEN_500} height={16} width={16} />
      )}
    </Touchable>
  );
}

/**
 * The fixed width makes the labels of all rows with an icon start at the same place; the icon
 * stays at the top, beside the label, when the answer wraps.
 */
export const FieldIcon = ({ children }: { children: ReactNode }) => (
  <View style={styles.icon}>{children}</View>
);

/**
 * Names serve as keys, so they must differ within one answer. Each name but the last is followed
 * by a comma, whose negative margin cancels the gap before it.
 */
const Answer = ({ value }: Pick<FilterListItemProps, 'value'>) =>
  Array.isArray(value) ? (
    <View style={styles.line}>
      {value.map(({ name, urlImage }, i) => (
        <View key={name} style={styles.flagged}>
          <PrimaryText size={12}>{name}</PrimaryText>
          {urlImage ? <Flag size={16} url={urlImage} /> : null}
          {i < value.length - 1 && (
            <PrimaryText size={12} style={styles.comma}>
              ,
            </PrimaryText>
          )}
        </View>
      ))}
    </View>
  ) : (
    <PrimaryText size={12}>{value}</PrimaryText>
  );

/**
 * `card` is apart from `row` because rows of another make borrow the card alone and bring their
 * own layout.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: SPACING.SPACE_8,
    padding: SPACING.SPACE_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_8,
    borderColor: STYLES.NEUTRAL_BLUE_050,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.06)',
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  icon: { width: 28, height: 20, alignSelf: 'flex-start', justifyContent: 'center', marginTop: 2 },
  texts: { flex: 1, gap: SPACING.SPACE_4, marginRight: SPACING.SPACE_8 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACING.SPACE_8,
    rowGap: SPACING.SPACE_4,
  },
  label: { flexShrink: 1, lineHeight: 22 },
  badge: {
    paddingVertical: 1,
    paddingHorizontal: SPACING.SPACE_8,
    borderRadius: 10,
    backgroundColor: STYLES.CRIMSON_100,
  },
  comma: { marginLeft: -SPACING.SPACE_4 },
  flagged: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_4 },
});

/** For rows of another make among these. */
export const fieldCard = styles.card;
