import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

import { STYLES } from '@/app/theme';

import type { Box, ColourProp, Gradient, Paint, Shape, Tint } from './shapes';

type Length = number | string;

interface RootAttributes {
  width?: Length;
  height?: Length;
  viewBox?: string;
  fill?: string;
  stroke?: string;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: 'none' | 'auto' | 'box-none' | 'box-only';
  accessibilityLabel?: string;
  testID?: string;
  nativeID?: string;
}

export interface IconProps extends RootAttributes, Partial<Record<ColourProp, string | null>> {
  /** Width and height at once, for the icons that read it. */
  size?: number;
  fill?: string;
  stroke?: string;
  /** The box of the face mask. */
  widthBox?: Length;
  heightBox?: Length;
  /** The disc behind the chaperone's bulb. */
  circleGradientProps?: RootAttributes;
}

/** Only these reach the root: any other prop would end up as an attribute in a browser's page. */
const ROOT_ATTRIBUTES = [
  'width',
  'height',
  'viewBox',
  'fill',
  'stroke',
  'opacity',
  'style',
  'pointerEvents',
  'accessibilityLabel',
  'testID',
  'nativeID',
] as const;

interface Options {
  /** `none`: drawn in the canvas's own units, never scaled. `fixed`: a caller's one is ignored. */
  viewBox?: 'none' | 'fixed' | `0 0 ${number} ${number}`;
  /** The attributes that a caller may set; all of them unless listed. */
  takes?: readonly (keyof RootAttributes)[];
  /** An empty width or height (0, '', null) counts as not given. */
  emptySize?: boolean;
  /** Attributes that follow from other props; the caller's own attributes go over them. */
  root?: (props: IconProps) => RootAttributes;
}

export interface Drawing extends Options {
  width?: number;
  height?: number;
  shapes: readonly Shape[] | ((props: IconProps) => readonly Shape[]);
}

export const drawing = (
  width: number | undefined,
  height: number | undefined,
  shapes: Drawing['shapes'],
  options?: Options,
): Drawing => ({ width, height, shapes, ...options });

/** An icon with one drawing. */
export function makeIcon(...definition: Parameters<typeof drawing>) {
  const only = drawing(...definition);
  const Icon = (props: IconProps) => <Picture drawing={only} props={props} />;
  return Icon;
}

/** An icon with a drawing for each flag: the first flag that is set chooses, in the order written. */
export function makeVariants<Flag extends string>(
  variants: Record<Flag, Drawing> & { otherwise: Drawing },
) {
  const flags = Object.keys(variants) as Flag[];
  const Icon = (props: IconProps & { [F in Exclude<Flag, 'otherwise'>]?: unknown }) => {
    const chosen = flags.find((flag) => (props as Record<string, unknown>)[flag]);
    return <Picture drawing={variants[chosen ?? 'otherwise']} props={props} />;
  };
  return Object.assign(Icon, { flags });
}

export function Picture({ drawing, props }: { drawing: Drawing; props: IconProps }) {
  // Gradient ids are global in a browser's page.
  const id = useId();
  const gradients: React.ReactNode[] = [];

  const paint = (value: Paint | undefined) => {
    if (!value) return undefined;
    if (typeof value === 'string' || 'prop' in value) return colour(value, props);
    const name = `${id}${gradients.length}`;
    gradients.push(<GradientDefinition key={name} id={name} gradient={value} props={props} />);
    return `url(#${name})`;
  };

  const drawn = typeof drawing.shapes === 'function' ? drawing.shapes(props) : drawing.shapes;
  const shapes = drawn.map((shape, i) => (
    <Path
      key={i}
      {...(shape.outline ? fit(shape, canvas(drawing)) : placed(shape.path, shape.transform))}
      fill={paint(shape.fill)}
      fillRule="evenodd"
      opacity={shape.opacity}
      {...(shape.stroke && {
        stroke: paint(shape.stroke),
        strokeWidth: shape.strokeWidth,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        strokeMiterlimit: 10,
      })}
    />
  ));

  return (
    // Decoration, unless it has a name: a browser would tell of an image.
    <Svg aria-hidden={!props.accessibilityLabel} {...rootAttributes(drawing, props)}>
      {gradients.length > 0 && <Defs>{gradients}</Defs>}
      {shapes}
    </Svg>
  );
}

interface DefinitionProps {
  id: string;
  gradient: Gradient;
  props: IconProps;
}

function GradientDefinition({ id, gradient, props }: DefinitionProps) {
  const { from, to, stops } = gradient;
  const children = stops.map(([offset, stopColour, opacity = 1], i) => (
    <Stop key={i} offset={offset} stopColor={colour(stopColour, props)} stopOpacity={opacity} />
  ));
  return typeof to === 'number' ? (
    <RadialGradient id={id} cx={from[0]} cy={from[1]} r={to}>
      {children}
    </RadialGradient>
  ) : (
    <LinearGradient id={id} x1={from[0]} y1={from[1]} x2={to[0]} y2={to[1]}>
      {children}
    </LinearGradient>
  );
}

function colour(value: string | Tint, props: IconProps): string {
  if (typeof value === 'string') return String(STYLES[value as keyof typeof STYLES] ?? value);
  const given = props[value.prop];
  const missing = { absent: given === undefined, nullish: given == null, empty: !given };
  return missing[value.when] ? colour(value.or, props) : (given ?? 'none');
}

function rootAttributes(drawing: Drawing, props: IconProps) {
  const { width, height, viewBox, takes, emptySize, root } = drawing;
  const given = pickAttributes(props, takes);
  if (viewBox === 'fixed') delete given.viewBox;
  if (emptySize && !given.width) delete given.width;
  if (emptySize && !given.height) delete given.height;

  const box = viewBox === 'none' ? {} : { viewBox: canvas(drawing).join(' ') };
  const own: RootAttributes = { width, height, fill: 'none', ...box, ...root?.(props) };
  return { ...own, ...given, style: [KEEP_SIZE, own.style, given.style] };
}

/** In a browser a long text beside an icon would squeeze it. */
const KEEP_SIZE = { flexShrink: 0 } as const;

/** Leaves out what isn't given, so that it can't hide an attribute of the icon's own. */
export const pickAttributes = (
  from: object,
  names: readonly (keyof RootAttributes)[] = ROOT_ATTRIBUTES,
): RootAttributes =>
  Object.fromEntries(
    names
      .map((name) => [name, (from as RootAttributes)[name]])
      .filter(([, value]) => value !== undefined),
  );

function canvas({ width = 0, height = 0, viewBox }: Drawing): Box {
  const [, , w, h] = viewBox?.startsWith('0') ? viewBox.split(' ').map(Number) : [];
  return [0, 0, w ?? width, h ?? height];
}

/** Outlines are kept as "width height path", drawn from 0 0; scaled evenly and centred in the box. */
function fit({ outline, box, transform = '' }: Shape, whole: Box) {
  const [, w, h, d] = /^(\S+) (\S+) (.*)$/.exec(outline!)!;
  const [x, y, width, height] = box ?? whole;
  const scale = Math.min(width / +w, height / +h);
  const left = x + (width - +w * scale) / 2;
  const top = y + (height - +h * scale) / 2;
  return placed(d, `${transform} translate(${left} ${top}) scale(${scale})`);
}

/** In a browser an undefined transform is an error. */
const placed = (d: string | undefined, transform?: string) =>
  transform ? { d, transform } : { d };
