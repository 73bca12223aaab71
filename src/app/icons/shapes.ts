import { first } from './outlines/first';

export type Box = readonly [x: number, y: number, width: number, height: number];

/** Props through which callers colour an icon. */
export type ColourProp =
  | 'color'
  | 'secondaryColor'
  | 'backgroundColor'
  | 'bgcolor'
  | 'borderColor'
  | 'fillColor'
  | 'fill'
  | 'stroke';

/** When the default stands in: no value given; none or null; or any empty value, '' and 0 too. */
export type Fallback = 'absent' | 'nullish' | 'empty';

export interface Tint {
  prop: ColourProp;
  or: string;
  when: Fallback;
}

/** Offset, colour, opacity. */
export type Stop = readonly [offset: number, colour: string | Tint, opacity?: number];

/** Coordinates are fractions of the shape's own bounding box. */
export interface Gradient {
  from: readonly [x: number, y: number];
  /** The end point of a linear gradient, or the radius of a radial one. */
  to: readonly [x: number, y: number] | number;
  stops: readonly Stop[];
}

/** A theme token, a fixed colour, the caller's colour, or a gradient. */
export type Paint = string | Tint | Gradient;

export interface Shape {
  /** Path data in the drawing's units, or an outline that is fitted into `box`. */
  path?: string;
  outline?: string;
  box?: Box;
  fill?: Paint;
  stroke?: Paint;
  strokeWidth?: number;
  opacity?: number;
  transform?: string;
}

export const tint = (or: string, when: Fallback = 'empty', prop: ColourProp = 'color'): Tint => ({
  prop,
  or,
  when,
});

const PLAIN = tint('NEUTRAL_BLUE_900');

export const drawFrom =
  <Name extends string>(outlines: Record<Name, string>) =>
  (name: Name, fill: Paint = PLAIN, box?: Box, more?: Partial<Shape>): Shape => ({
    outline: outlines[name],
    fill,
    box,
    ...more,
  });

/**
 * An outline of the library, as large as `box` allows and centred in it (default: the canvas). Here
 * are those that come with a first visit; the `glyph` of `all-outlines` has the others, too.
 */
export const firstGlyph = drawFrom(first);

export const path = (data: string, fill: Paint, more?: Partial<Shape>): Shape => ({
  path: data,
  fill,
  ...more,
});

export const line = (
  data: string,
  strokeWidth: number,
  stroke: Paint = PLAIN,
  more?: Partial<Shape>,
): Shape => ({ path: data, fill: 'none', stroke, strokeWidth, ...more });

export const ellipse = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  fill: Paint,
  more?: Partial<Shape>,
) =>
  path(`M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`, fill, more);

export const disc = (x: number, y: number, radius: number, fill: Paint, more?: Partial<Shape>) =>
  ellipse(x, y, radius, radius, fill, more);

export const rect = ([x, y, w, h]: Box, r: number, fill: Paint, more?: Partial<Shape>) =>
  path(
    `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
      `h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`,
    fill,
    more,
  );

/** One shape with holes through which one sees what lies behind. */
export const cutOut = (shape: Shape, ...holes: Shape[]): Shape => ({
  ...shape,
  path: [shape, ...holes].map((part) => part.path).join(''),
});

/** The rounded square behind a badge; without a colour there is none. */
export const badge = (x = 0, y = 0, fill: Paint = tint('none', 'empty', 'backgroundColor')) =>
  rect([x, y, 64, 64], 16, fill);

export const down = (...colours: (string | Tint)[]): Gradient => ({
  from: [0, 0],
  to: [0, 1],
  stops: colours.map((colour, i) => [i / (colours.length - 1), colour] as const),
});

/** Fades out towards the bottom, so that a picture seems to rise out of a pale disc. */
export const fade = (from: string, opacity = 1, to = from): Gradient => ({
  from: [0, 0],
  to: [0, 1],
  stops: [
    [0, from, opacity],
    [0.714, to, 0],
  ],
});
