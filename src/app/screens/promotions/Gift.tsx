import { StyleSheet } from 'react-native';

import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc, fade, line, rect } from '@/app/icons/shapes';

const Drawing = makeIcon(160, 160, [
  disc(80, 80, 80, fade('#5AA564', 0.2)),
  rect([42, 78, 76, 56], 6, '#488450'),
  rect([36, 62, 88, 22], 5, '#5AA564'),
  rect([73, 62, 14, 72], 0, '#EBC67B'),
  line('M80 61C66 34 46 42 54 54Q60 61 80 61Q100 61 106 54C114 42 94 34 80 61', 6, '#EBC67B'),
  glyph('sparkle', '#EBC67B', [122, 34, 18, 18]),
  glyph('sparkle', '#EBC67B', [18, 92, 12, 12]),
  glyph('sparkle', '#5AA564', [28, 34, 10, 10]),
]);

/** Heads every promotion. */
export const Gift = ({ size }: { size: number }) => (
  <Drawing height={size} style={styles.centred} width={size} />
);

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
