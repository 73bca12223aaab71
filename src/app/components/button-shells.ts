import type { ViewStyle } from 'react-native';

import { hex2rgba } from '@/app/helpers/colours';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import { button } from './styled';

const shell: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 48,
  paddingHorizontal: 26,
};
const round = { ...shell, borderRadius: 1000 };
const border = (borderColor: string): ViewStyle => ({ borderWidth: 1, borderColor });
const filled = (color: string): ViewStyle => ({ backgroundColor: color, ...border(color) });

interface Rounded {
  borderRadius?: number;
}

interface ActionProps extends Rounded {
  small?: boolean;
  paddingLeft?: number;
  paddingRight?: number;
  disabled?: boolean | null;
  'aria-busy'?: boolean;
  flexDirection?: ViewStyle['flexDirection'];
}

// An empty value, 0 included, means the default.

const action = (props: ActionProps): ViewStyle => ({
  ...round,
  flexDirection: props.flexDirection || 'row',
  borderRadius: props.borderRadius || 1000,
  // One side's padding would win over the `paddingHorizontal` of a caller's style.
  paddingHorizontal: props.small ? 12 : 26,
  ...(props.paddingLeft && { paddingLeft: props.paddingLeft }),
  ...(props.paddingRight && { paddingRight: props.paddingRight }),
});

/**
 * The call to action; its colours are the same in both themes. It keeps them while it is busy: on
 * the pale ground the white spinner would vanish.
 */
export const BtnGreen = button<ActionProps>('BtnGreen', (props) => ({
  ...action(props),
  ...filled(
    props.disabled && !props['aria-busy'] ? LIGHT_COLORS.GREEN_200 : LIGHT_COLORS.GREEN_500,
  ),
}));
/** Of the label on it, which has to be read while it waits too. */
export const inkOnBtnGreen = (disabled?: boolean) =>
  disabled ? LIGHT_COLORS.NEUTRAL_GREEN_800 : LIGHT_COLORS.WHITE;

export const BtnRed = button<Omit<ActionProps, 'borderRadius'>>('BtnRed', (props) => ({
  ...action({ ...props, borderRadius: 0 }),
  ...filled(props.disabled ? STYLES.CRIMSON_050 : STYLES.CRIMSON_400),
}));
export const BtnBorder = button<ActionProps>('BtnBorder', (props) => ({
  ...action(props),
  height: 51,
  backgroundColor: props.disabled ? STYLES.NEUTRAL_BLUE_050 : STYLES.GREEN_500,
  ...border(props.disabled ? STYLES.GREEN_100 : STYLES.GREEN_500),
}));

const defaultShell = { ...round, backgroundColor: STYLES.WHITE, ...border(STYLES.GREEN_050) };
export const BtnDefault = button('BtnDefault', defaultShell);
export const BtnSavedSearch = button('BtnSavedSearch', {
  ...defaultShell,
  paddingHorizontal: 10,
  width: 50,
  minWidth: 50,
});

export const RoundBtn = button<{ backgroundColor?: string }>('RoundBtn', (props) => ({
  ...round,
  backgroundColor: props.backgroundColor || STYLES.WHITE,
}));
export const BtnPink = button('BtnPink', { ...round, backgroundColor: STYLES.GRENADE_300 });
export const BtnYellow = button('BtnYellow', { ...round, backgroundColor: STYLES.GOLD_300 });

const square = (props: Rounded): ViewStyle => ({
  ...shell,
  height: 50,
  borderRadius: props.borderRadius || 8,
});
export const StyledBtn = button<Rounded & { backgroundColor?: string }>('StyledBtn', (props) => ({
  ...square(props),
  backgroundColor: props.backgroundColor || STYLES.WHITE,
}));
export const BtnGray = button<Rounded>('BtnGray', (props) => ({
  ...square(props),
  ...filled(STYLES.NEUTRAL_BLUE_050),
}));
export const BtnBlue = button<Rounded>('BtnBlue', (props) => ({
  ...square(props),
  ...filled(STYLES.SEA_400),
}));
export const BtnForm = button('BtnForm', {
  ...shell,
  height: 50,
  backgroundColor: STYLES.SUCCESS_500,
});
export const BtnOverlay = button('BtnOverlay', {
  ...shell,
  height: 58,
  paddingHorizontal: 20,
  backgroundColor: hex2rgba(STYLES.WHITE, 0.2),
  borderTopWidth: 1,
  borderColor: hex2rgba(STYLES.WHITE, 0.8),
});
export const BtnValidate = button('BtnValidate', {
  ...shell,
  paddingHorizontal: 0,
  width: 50,
  height: 50,
  borderRadius: 25,
  backgroundColor: 'hsla(0,0%,100%,0.5)',
  ...border(STYLES.WHITE),
});

const spread: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
};
export const BtnToggleOptions = button('BtnToggleOptions', {
  ...spread,
  margin: 0,
  paddingVertical: 16,
  paddingHorizontal: 20,
});
export const BtnFilter = button('BtnFilter', {
  ...spread,
  minHeight: 50,
  padding: 4,
  margin: 16,
  marginTop: 0,
  borderRadius: 8,
  backgroundColor: '#fff',
  ...border('#e0e1e2'),
});
