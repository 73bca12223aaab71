import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Benefit, BenefitValue } from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { withColon } from '@/app/helpers/labels';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary, type GetDico } from '@/app/hooks/use-dictionary';
import { IconCheckMyProfile, IconCloseMyProfile, IconInfo } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

const COLUMN = isNarrowScreen ? 88 : 96;

/** Which of the two plans stands out. */
type Highlight = 0 | 1;

interface PlanComparisonRowProps {
  item: Benefit;
  /** Each plan's name, a dictionary key, and what it has of the benefit. */
  plans: [name: string, value?: BenefitValue][];
  highlight: Highlight;
  /** Of the other plan's column. */
  ground?: string;
  isLast: boolean;
  onInfo?: () => void;
}

/** One benefit, and what each of two plans has of it. */
export function PlanComparisonRow(props: PlanComparisonRowProps) {
  const { item, highlight, ground, isLast, onInfo } = props;
  const { getDico } = useDictionary();
  return (
    <View role="row" style={styles.row} testID={`benefit-${item.key}`}>
      <View role="rowheader" style={[styles.label, !isLast && styles.ruled]}>
        <View style={styles.title}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14} style={styles.shrinks}>
            {item.title}
          </PrimaryText>
          {onInfo && (
            <Touchable
              accessibilityLabel={`${getDico('info')}, ${item.title}`}
              hitSlop={14}
              onPress={onInfo}
              testID={`info-${item.key}`}
            >
              <IconInfo />
            </Touchable>
          )}
        </View>
        {item.subtitle ? <PrimaryText size={12}>{item.subtitle}</PrimaryText> : null}
      </View>
      {props.plans.map(([name, value], column) => (
        <View
          key={name}
          accessible
          aria-label={describe(name, value, getDico)}
          role="cell"
          style={[styles.cell, fillOf(column, highlight, ground), isLast && styles.end]}
        >
          <Value isHighlighted={column === highlight} value={value} />
        </View>
      ))}
    </View>
  );
}

/** "Elite: Yes", since a screen reader comes to it without the column's head. */
function describe(name: string, value: BenefitValue | undefined, getDico: GetDico) {
  const said = typeof value === 'boolean' ? getDico(value ? 'yes' : 'no') : value;
  return said ? `${withColon(getDico(name))} ${said}` : undefined;
}

function Value({ value, isHighlighted }: { value?: BenefitValue; isHighlighted: boolean }) {
  const color = isHighlighted ? LIGHT_COLORS.WHITE : STYLES.GREEN_700;
  if (typeof value !== 'boolean')
    return (
      <PrimaryText color={color} fontFamily={STYLES.FONT_WORKSANS_SB} size={14} textAlign="center">
        {value || ''}
      </PrimaryText>
    );
  return value ? <IconCheckMyProfile color={color} /> : <IconCloseMyProfile iconElitePlus />;
}

/** The rows, as a screen reader walks through them. */
export function PlanRows({ children }: { children: ReactNode }) {
  const { getDico } = useDictionary();
  const name = getDico('comparative_vindara_subscription', { app_name: getAppname() });
  return (
    <View aria-label={name} role="table">
      {children}
    </View>
  );
}

/** The tops of the two columns, with the plans' names over them. */
export const PlanHeads = (props: {
  highlight: Highlight;
  ground?: string;
  children: ReactNode;
}) => (
  <View style={styles.heads}>
    {[0, 1].map((column) => (
      <View
        key={column}
        style={[styles.cell, styles.start, fillOf(column, props.highlight, props.ground)]}
      />
    ))}
    <View style={styles.names}>{props.children}</View>
  </View>
);

const fillOf = (column: number, highlight: Highlight, ground = STYLES.SAPPHIRE_200) => ({
  backgroundColor: column === highlight ? LIGHT_COLORS.GREEN_500 : ground,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 56 },
  label: { flex: 1, justifyContent: 'center', gap: 2, padding: SPACING.SPACE_8 },
  ruled: { borderBottomWidth: 1, borderColor: STYLES.NEUTRAL_GREEN_050 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinks: { flexShrink: 1 },
  cell: { width: COLUMN, alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  end: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  heads: { flexDirection: 'row', alignSelf: 'flex-end', height: 60 },
  names: { position: 'absolute', top: 12, left: 6, right: 6 },
});
