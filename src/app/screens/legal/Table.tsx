/*
 * Draws a table of three columns from rows of flexible boxes. Head and body take their column
 * styles from the same list, which keeps the cells aligned although each row is laid out by
 * itself.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PrimaryText } from '@/app/components/text';

import type { LegalTable } from './format';
import { LegalTextStyles as look } from './text-styles';

export function Table({
  head,
  rows,
  bodyStyle,
  isFirstColumnWide,
  isLastBorderDropped,
}: LegalTable) {
  // By column index. The middle cell carries both upright lines. A wide first column grows by 2
  // against 1 and 1, so it gets about half the width instead of a third.
  const columns = [[look.td, isFirstColumnWide && look.flex2], look.tdCenter, look.td];
  // The last row can go without its line, as the table's frame already closes it.
  const isOpenBelow = (row: number) => isLastBorderDropped && row === rows.length - 1;
  return (
    <View role="table" style={look.table}>
      <View role="row" style={look.thead}>
        {head.map((text, column) => (
          <Cell
            key={column}
            lines={text}
            role="columnheader"
            style={columns[column]}
            textStyle={look.textHead}
          />
        ))}
      </View>
      {rows.map((cells, row) => (
        <View
          key={row}
          role="row"
          style={[look.tbody, isOpenBelow(row) && { borderBottomWidth: 0 }]}
        >
          {cells.map((lines, column) => (
            <Cell
              key={column}
              lines={lines}
              role="cell"
              style={columns[column]}
              textStyle={bodyStyle}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface CellProps {
  lines: string | string[];
  role: 'cell' | 'columnheader';
  style: StyleProp<ViewStyle>;
  textStyle: TextStyle;
}

/**
 * Wrapping and flattening lets one string and a list take the same path. The text is the key, so
 * the lines of a cell must differ.
 */
const Cell = ({ lines, textStyle, ...cell }: CellProps) => (
  <View {...cell}>
    {[lines].flat().map((line) => (
      <PrimaryText key={line} style={textStyle}>
        {line}
      </PrimaryText>
    ))}
  </View>
);
