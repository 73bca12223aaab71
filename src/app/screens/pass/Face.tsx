/*
 * Draws a glad or a sad icon in a pale gold circle; the icon takes three quarters of the size, so
 * 60 of the default 80.
 */
import { IconInCircleBox } from '@/app/components/containers';
import { hex2rgba } from '@/app/helpers/colours';
import { IconBad, IconWell } from '@/app/icons/emojis';
import { STYLES } from '@/app/theme';

/** Heads a panel. */
export function Face({ isHappy = false, size = 80 }) {
  const Icon = isHappy ? IconWell : IconBad;
  return (
    <IconInCircleBox color={hex2rgba(STYLES.GOLD_500, 0.1)} size={size}>
      <Icon height={size * 0.75} width={size * 0.75} />
    </IconInCircleBox>
  );
}
