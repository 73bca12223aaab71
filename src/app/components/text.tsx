/*
 * Builds the app's text components on one base that refuses the system's text scaling. `text`
 * turns a name and a style, fixed or worked out from props, into a component. `look` makes the
 * worked-out kind from a set of defaults, so the components that take style props share one rule
 * for missing values. A few of them adjust the result of a look afterwards, for their own size,
 * margins or colour.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';

import { hex2rgba } from '@/app/helpers/colours';
import { isIos } from '@/app/helpers/screen';
import { LIGHT_COLORS, LIGHT_STYLES, STYLES } from '@/app/theme';

import { styledFrom } from './styled';

/**
 * Keeps its size whatever the member's own text size. A heading is of level 2; the title of a screen
 * says `aria-level={1}`.
 */
export const BaseText = (props: TextProps) => (
  <Text
    aria-level={props.accessibilityRole === 'header' || props.role === 'heading' ? 2 : undefined}
    {...props}
    allowFontScaling={false}
  />
);

/**
 * Kept at one transparent point instead of being hidden, since a screen reader skips what is not
 * displayed. The absolute position takes it out of the layout around it.
 */
const heard: TextStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  color: 'transparent',
  userSelect: 'none',
};

/** Tells a screen reader what others see. On one line: broken into letters it would be spelt. */
export const HeardText = (props: Omit<TextProps, 'style'>) => (
  <BaseText {...props} numberOfLines={1} style={heard} />
);

/**
 * The components below are made with this, so the fixed text size of `BaseText` reaches them too.
 */
const text = styledFrom<TextProps, TextStyle>(BaseText, 'text');

/**
 * The style properties that a caller may give as plain props. `look` copies them one by one, so a
 * name added here has no effect until it is added there.
 */
type TextLook = Pick<
  TextStyle,
  | 'color'
  | 'fontFamily'
  | 'fontStyle'
  | 'fontWeight'
  | 'lineHeight'
  | 'textAlign'
  | 'textDecorationLine'
  | 'textTransform'
>;

export interface TextStyleProps extends TextLook {
  size?: number;
  /** Unreadable, but as large as the text. */
  isBlur?: boolean;
}

/**
 * The first match wins, so the order matters: "SemiBold" and "DemiBold" also contain "Bold" and
 * would get '700' if that pattern came first.
 */
const WEIGHTS: [RegExp, TextStyle['fontWeight']][] = [
  [/SemiBold|DemiBold/, '600'],
  [/Medium/, '500'],
  [/Bold/, '700'],
  [/Regular/, '400'],
  [/Light/, '300'],
];

/** Elsewhere a family's file holds its weight. */
const getFontWeightFromFontFamily = (family = '') =>
  (isIos && WEIGHTS.find(([name]) => name.test(family))?.[1]) || 'normal';

/**
 * The letters are all but transparent and their shadow, with no offset, shows as a smudge in their
 * place. The padding gives the shadow room, and the negative margin takes the same 10 points back,
 * so the layout does not shift. `look` spreads this last, which lets it overrule a colour given by
 * the caller.
 */
const blurred: TextStyle = {
  color: 'rgba(0,0,0,0.01)',
  textShadowColor: hex2rgba(STYLES.NEUTRAL_BLUE_900, 0.7),
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 15,
  padding: 10,
  margin: -10,
};

interface Defaults {
  /**
   * Left out, it becomes 'auto'.
   */
  textAlign?: TextStyle['textAlign'];
  size: number;
  fontFamily: string;
  color: string;
  /** By the family that the caller names, if any. */
  weight: (family?: string) => TextStyle['fontWeight'];
}

/** An empty value, 0 included, means the default. */
const look =
  (defaults: Defaults) =>
  (props: TextStyleProps): TextStyle => ({
    fontSize: props.size || defaults.size,
    // An iPhone knows one file of each family, and italics are a family of their own.
    fontFamily:
      props.fontFamily ||
      (isIos && props.fontStyle === 'italic' ? FONT_WORKSANS_I : defaults.fontFamily),
    color: props.color || defaults.color,
    textAlign: props.textAlign || defaults.textAlign || 'auto',
    fontWeight: props.fontWeight || defaults.weight(props.fontFamily),
    ...(props.fontStyle && { fontStyle: props.fontStyle }),
    ...(props.lineHeight && { lineHeight: props.lineHeight }),
    ...(props.textTransform && { textTransform: props.textTransform }),
    ...(props.textDecorationLine && { textDecorationLine: props.textDecorationLine }),
    ...(props.isBlur && blurred),
  });

/**
 * The looks below read these constants at once and must stay under this line. `look` itself can
 * stand above, as it reads `FONT_WORKSANS_I` only when a style is worked out.
 */
const { FONT_AVENIR, FONT_WORKSANS_I, FONT_WORKSANS_R, FONT_WORKSANS_SB, NEUTRAL_BLUE_900 } =
  STYLES;

const primaryLook = look({
  size: 16,
  fontFamily: FONT_WORKSANS_R,
  color: NEUTRAL_BLUE_900,
  weight: getFontWeightFromFontFamily,
});
const labelLook = look({
  size: 17,
  fontFamily: FONT_WORKSANS_SB,
  color: STYLES.NEUTRAL_BLUE_400,
  // Judges the family the caller names, not the default one: a plain label is drawn in the
  // semi-bold family with '400', and naming that same family gives '600'.
  weight: (family) => (family === FONT_WORKSANS_SB ? '600' : '400'),
});
const buttonLook = look({
  textAlign: 'center',
  size: 14,
  fontFamily: FONT_WORKSANS_SB,
  color: NEUTRAL_BLUE_900,
  // Unlike the label, falls back to its own family before asking for the weight, so an iPhone gets
  // '600' without the caller naming one.
  weight: (family) => getFontWeightFromFontFamily(family || FONT_WORKSANS_SB),
});

export const PrimaryText = text<TextStyleProps>('PrimaryText', primaryLook);
/**
 * The size is set again after the shared look, whose default of 16 would otherwise apply; without
 * a `size` a span is 14.
 */
export const Span = text<TextStyleProps>('Span', (props) => ({
  ...primaryLook(props),
  fontSize: props.size || 14,
}));
export const StyledText = text<TextStyleProps>(
  'StyledText',
  look({
    size: 16,
    fontFamily: FONT_WORKSANS_R,
    color: STYLES.WHITE,
    // With no family named the weight is '600', though the default family is the regular one;
    // '400' needs that family to be named.
    weight: (family) => (family === FONT_WORKSANS_R ? '400' : '600'),
  }),
);
/**
 * Both margins are always set, to 0 when left out.
 */
export const Label = text<TextStyleProps & { top?: number; bottom?: number }>('Label', (props) => ({
  ...labelLook(props),
  marginTop: props.top || 0,
  marginBottom: props.bottom || 0,
}));

export const BtnText = text<TextStyleProps>('BtnText', buttonLook);
/**
 * A colour from the caller wins even while disabled; the disabled colour replaces only the default
 * white.
 */
export const BtnTextWhite = text<TextStyleProps>(
  'BtnTextWhite',
  (props: TextStyleProps & TextProps) => ({
    ...buttonLook(props),
    color: props.color || (props.disabled ? LIGHT_COLORS.NEUTRAL_GREEN_300 : LIGHT_COLORS.WHITE),
  }),
);

/**
 * The capitals come from the style, so the string passed in keeps its own letters.
 */
const capitals = (color: string): TextStyle => ({
  fontSize: 15,
  fontFamily: FONT_AVENIR,
  fontWeight: '600',
  color,
  textTransform: 'uppercase',
});
export const BtnTextGreen = text('BtnTextGreen', capitals(STYLES.SUCCESS_500));
export const BtnTextRed = text('BtnTextRed', capitals(STYLES.CRIMSON_500));
export const BtnTextGray = text('BtnTextGray', capitals(STYLES.NEUTRAL_BLUE_600));

export const ModalTitle = text('ModalTitle', {
  fontSize: 22,
  fontFamily: FONT_AVENIR,
  fontWeight: '600',
  color: LIGHT_STYLES.WHITE,
});
export const Name = text('Name', {
  fontSize: 16,
  lineHeight: 24,
  fontFamily: FONT_WORKSANS_SB,
  fontWeight: '600',
  color: NEUTRAL_BLUE_900,
});
export const SubName = text('SubName', {
  fontSize: 14,
  fontFamily: FONT_WORKSANS_R,
  color: STYLES.NEUTRAL_BLUE_600,
});
export const MenuText = text('MenuText', {
  fontSize: 17,
  fontFamily: FONT_WORKSANS_SB,
  color: NEUTRAL_BLUE_900,
});
export const SubMenuText = text('SubMenuText', {
  fontSize: 17,
  fontFamily: FONT_WORKSANS_SB,
  fontWeight: '600',
  color: STYLES.NEUTRAL_BLUE_400,
});
export const Heading = text<Pick<TextStyle, 'textAlign'>>('Heading', ({ textAlign }) => ({
  fontSize: 18,
  fontFamily: FONT_WORKSANS_SB,
  color: NEUTRAL_BLUE_900,
  textAlign: textAlign || 'auto',
}));
export const P = text('P', {
  fontSize: 16,
  fontFamily: FONT_WORKSANS_R,
  color: NEUTRAL_BLUE_900,
});
export const ErrorMsg = text('ErrorMsg', {
  fontSize: 16,
  fontFamily: FONT_WORKSANS_SB,
  fontWeight: '600',
  color: STYLES.CRIMSON_400,
  textAlign: 'center',
  paddingVertical: 5,
  paddingHorizontal: 10,
});
