import { TouchableOpacity, View, type Insets } from 'react-native';

import type { TouchableProps } from './types';

export type { TouchableProps } from './types';

/** A button that fades while it is pressed. */
export const Touchable = ({ hitSlop, children, ...props }: TouchableProps) => (
  <TouchableOpacity accessibilityRole="button" {...props}>
    {hitSlop ? <Reach hitSlop={hitSlop} /> : null}
    {children}
  </TouchableOpacity>
);

/** A browser knows no wider touch area: an unseen child takes the touches around the button. */
function Reach({ hitSlop }: { hitSlop: number | Insets }) {
  const around = typeof hitSlop === 'number' ? undefined : hitSlop;
  const [top, right, bottom, left] = (['top', 'right', 'bottom', 'left'] as const).map(
    (side) => -(around ? (around[side] ?? 0) : Number(hitSlop)),
  );
  return <View aria-hidden style={{ position: 'absolute', top, right, bottom, left }} />;
}
