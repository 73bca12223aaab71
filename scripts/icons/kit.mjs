/*
 * Gives the recipes a toolbox that reads icons and letters as SVG path strings and combines them.
 * Its operations take and return such strings, so the result of one can go straight into another.
 * For merging, cutting and turning, a string becomes a paper shape and is written back as text;
 * svgpath moves, scales and rounds. The finished outline goes through pack, which removes its
 * position and size, so a recipe may draw in whatever units suit it.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

/**
 * Shapes as path data, and the few operations that icons are put together with. `folder` holds
 * the icon sets and tools, installed there with npm; see outlines.mjs.
 */
export function createKit(folder) {
  const load = createRequire(path.resolve(folder, 'x.js'));
  const paper = load('paper/dist/paper-core');
  const svgpath = load('svgpath');
  // Paper needs a project before it makes shapes; the size hardly matters, as nothing is painted.
  paper.setup(new paper.Size(1, 1));

  // Joins the path data of the whole file and drops its colours and other elements. The space
  // before d in the pattern keeps an id attribute from matching.
  const read = (file) => {
    const whole = path.resolve(folder, 'node_modules', file);
    if (!existsSync(whole)) throw new Error(`No such icon: ${file}`);
    const svg = readFileSync(whole, 'utf8');
    return [...svg.matchAll(/\sd="([^"]+)"/g)].map((match) => match[1]).join('');
  };
  const shape = (data) => new paper.CompoundPath(data);
  // Works from left to right: cut(a, b, c) takes b from a, then c from what is left.
  const fold =
    (operation) =>
    (first, ...others) =>
      others.reduce((result, next) => result[operation](shape(next)), shape(first)).pathData;
  const change = (data, edit) => {
    const item = shape(data);
    edit(item);
    return item.pathData;
  };

  // Two half turns, because an arc that ends where it began draws nothing. disc(50, 50, 50) starts
  // at 0 50, goes 100 to the right and comes back.
  const disc = (x, y, rx, ry = rx) =>
    `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;
  const rect = (x, y, w, h, r = 0) =>
    new paper.Path.Rectangle(new paper.Rectangle(x, y, w, h), r).pathData;
  const join = fold('unite');
  const cut = fold('subtract');
  // Positive degrees turn clockwise, as y grows downwards. Without a point, the shape turns about
  // the middle of its bounds.
  const turn = (data, degrees, x, y) =>
    change(data, (item) => item.rotate(degrees, x === undefined ? item.bounds.center : [x, y]));
  /** A line of the given width with round ends through the points. */
  const line = (width, ...points) => {
    // Each stretch is a level bar that sticks out by half the width at both ends, then turned
    // about its starting point. From 0 0 to 30 40 at width 8, the bar is 58 long and turns by
    // about 53 degrees. The round ends overlap at the corners.
    const pieces = points.slice(1).map(([x, y], i) => {
      const [fromX, fromY] = points[i];
      const length = Math.hypot(x - fromX, y - fromY);
      const degrees = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI;
      const r = width / 2;
      return turn(rect(fromX - r, fromY - r, length + width, width, r), degrees, fromX, fromY);
    });
    return join(...pieces);
  };
  /** A piece of a ring with round ends; degrees clockwise from three o'clock. */
  const arc = (x, y, radius, width, from, to) => {
    // Steps of at most 30 degrees let the arcs below keep the large-arc flag at 0. From -50 to 230
    // there are 10 steps of 28. The value of to must be above from.
    const steps = Math.ceil((to - from) / 30);
    const at = (r, degrees) => {
      const angle = (degrees * Math.PI) / 180;
      return `${x + r * Math.cos(angle)} ${y + r * Math.sin(angle)}`;
    };
    const half = width / 2;
    const outer = Array.from({ length: steps }, (_, i) => from + ((to - from) * (i + 1)) / steps);
    // The way back along the inner edge: outer stops 30, 60, 90 from 0 give 60, 30, 0, as the
    // round end has already reached 90.
    const inner = [...outer.slice(0, -1).reverse(), from];
    const end = `A${half} ${half} 0 0 1 `;
    return (
      `M${at(radius + half, from)}` +
      outer
        .map((d) => `A${radius + half} ${radius + half} 0 0 1 ${at(radius + half, d)}`)
        .join('') +
      `${end}${at(radius - half, to)}` +
      inner
        .map((d) => `A${radius - half} ${radius - half} 0 0 0 ${at(radius - half, d)}`)
        .join('') +
      `${end}${at(radius + half, from)}z`
    );
  };
  const bounds = (data) => shape(data).bounds;
  // Keeps the proportions and centres the shape in the box: 100 by 50 fitted into 50 by 50 becomes
  // 50 by 25, with 12.5 free above and below.
  const fit = (data, x, y, width, height) => {
    const from = bounds(data);
    const scale = Math.min(width / from.width, height / from.height);
    return svgpath(data)
      .translate(-from.x, -from.y)
      .scale(scale)
      .translate(x + (width - from.width * scale) / 2, y + (height - from.height * scale) / 2)
      .toString();
  };

  return {
    // Files of the regular weight have no suffix: user.svg, but user-bold.svg for bold.
    phosphor: (name, weight = 'regular') =>
      read(
        `@phosphor-icons/core/assets/${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`,
      ),
    solid: (name) => read(`@phosphor-icons/core/assets/fill/${name}-fill.svg`),
    bold: (name) => read(`@phosphor-icons/core/assets/bold/${name}-bold.svg`),
    material: (name) => read(`@mdi/svg/svg/${name}.svg`),
    awesome: (name, style = 'solid') =>
      read(`@fortawesome/fontawesome-free/svgs/${style}/${name}.svg`),
    text: (font, words, spacing = 0) =>
      // Strokes of a letter may overlap, which the even-odd rule would cut out.
      shape(outlineText(load, folder, font, words, spacing)).unite().pathData,
    join,
    cut,
    common: fold('intersect'),
    turn,
    line,
    arc,
    disc,
    rect,
    fit,
    polygon: (...points) => `M${points.map((point) => point.join(' ')).join('L')}z`,
    // The width is measured inwards: radius 50 and width 8 leave a hole of radius 42.
    ring: (x, y, radius, width) => cut(disc(x, y, radius), disc(x, y, radius - width)),
    // Flips about the shape's own middle, so its bounds stay where they were.
    mirror: (data) => change(data, (item) => item.scale(-1, 1)),
    stretch: (data, x, y) => change(data, (item) => item.scale(x, y)),
    scale: (data, by, decimals = 2) => svgpath(data).scale(by).rel().round(decimals).toString(),

    /** "width height path": 100 units on its longer side, relative and rounded. */
    pack(data, decimals = 1) {
      // Measured before scaling, so 256 by 128 becomes "100 50" and a path that starts from 0 0.
      // Empty data would have no side to divide by.
      const { x, y, width, height } = bounds(data);
      const scale = 100 / Math.max(width, height);
      const packed = svgpath(data).translate(-x, -y).scale(scale).rel().round(decimals).toString();
      const size = [width, height].map((side) => +(side * scale).toFixed(1));
      return `${size.join(' ')} ${packed}`;
    },
  };
}

/** Letters as shapes; fontkit joins Arabic letters as they are written. */
function outlineText(load, folder, font, words, spacing) {
  const file = path.resolve(folder, 'node_modules', font);
  const face = load('fontkit').openSync(file);
  const run = face.layout(words);
  // The pen position in font units. Spacing is in the same units, since the letters are scaled
  // later by fit or pack.
  let x = 0;
  return run.glyphs
    .map((letter, i) => {
      const { xAdvance, xOffset, yOffset } = run.positions[i];
      // Fonts count y upwards and SVG downwards, so the letter is flipped and its vertical offset
      // negated.
      const data = load('svgpath')(letter.path.toSVG())
        .scale(1, -1)
        .translate(x + xOffset, -yOffset)
        .toString();
      x += xAdvance + spacing;
      return data;
    })
    .join('');
}
