import { LIGHT_COLORS } from '@/app/theme';

import { SwitchAnimated, type SwitchAnimatedProps } from './SwitchAnimated';

/** The switch row in the colours of the settings. */
export const Switcher = (props: SwitchAnimatedProps) => (
  <SwitchAnimated offColor="rgba(0, 0, 0, 0.3)" onColor={LIGHT_COLORS.GREEN_400} {...props} />
);
