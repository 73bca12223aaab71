import { DS_PALETTE as P } from './palette';
import { hex2rgba } from './rgba';

const { BLACK, WHITE } = P;

type Palette = typeof P;
/** The scales that have a dark variant: all groups of the palette but the variants themselves. */
type ScaleName = {
  [N in keyof Palette]: `${N}_DARK` extends keyof Palette ? N : never;
}[keyof Palette];
/** `GREEN_050`, `NEUTRAL_BLUE_ALPHA_A50`... */
type ScaleToken = {
  [N in ScaleName]: `${N}_${Uppercase<keyof Palette[N] & string>}`;
}[ScaleName];

const scaleNames = Object.keys(P).filter((name) => `${name}_DARK` in P) as ScaleName[];

const flatten = (scaleOf: (name: ScaleName) => Record<string, string>) =>
  Object.fromEntries(
    scaleNames.flatMap((name) =>
      Object.entries(scaleOf(name)).map(([step, colour]) => [
        `${name}_${step.toUpperCase()}`,
        colour,
      ]),
    ),
  ) as Record<ScaleToken, string>;

export const LIGHT_COLORS = {
  WHITE,
  BLACK,
  TRANSPARENT: 'transparent',
  BLUE_COLOR_6: '#1877F2',
  SHADOW_COLOR_2: hex2rgba(P.NEUTRAL_BLUE['900'], 0.16),
  OVERLAY_PHOTO_DELETED: hex2rgba(P.SAPPHIRE['200'], 0.7),
  SEARCH_NOT_MATCH_BG: hex2rgba(WHITE, 0.9),
  PRESS_TINT: hex2rgba(P.NEUTRAL_BLUE['900'], 0.16),
  ...flatten((name) => P[name]),
};

export const DARK_COLORS: typeof LIGHT_COLORS = {
  ...LIGHT_COLORS,
  WHITE: P.NEUTRAL_BLUE_DARK['000'],
  BLACK: WHITE,
  SHADOW_COLOR_2: 'rgba(0, 0, 0, 0.5)',
  OVERLAY_PHOTO_DELETED: hex2rgba(P.SAPPHIRE_DARK['200'], 0.7),
  SEARCH_NOT_MATCH_BG: hex2rgba(BLACK, 0.9),
  PRESS_TINT: hex2rgba(WHITE, 0.2),
  ...flatten((name) => P[`${name}_DARK`]),
};
