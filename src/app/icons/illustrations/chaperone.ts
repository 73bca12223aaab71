/*
 * Draws line art in one pale tone on a shared green disc for three slides, and a bulb on a faded
 * disc for an e-mail picture. The slides are variants of one icon, chosen by key, while the bulb
 * comes from shape data kept with the emoji parts.
 */
import { BULB } from '../emoji-parts';
import { drawing, makeIcon, makeVariants } from '../engine';
import { FIXED } from '../options';
import { glyph } from '../all-outlines';
import { disc, fade, line, path } from '../shapes';

const PALE = '#FFE0A3';
const ground = disc(60.5, 60, 60, 'GREEN_500');
/**
 * Draws at the origin and lets the transform place it, so x and y are the top left corner.
 * Dividing the stroke by the scale cancels the scaling: at 0.8 the width is 2.25, which shows as
 * 1.8 again.
 */
const envelope = (x: number, y: number, scale: number) =>
  line('M0 0H24V17H0zL12 10L24 0', 1.8 / scale, PALE, {
    transform: `translate(${x} ${y}) scale(${scale})`,
  });

/**
 * In the third slide three dots lead from each envelope towards the figure, and the check mark is
 * centred on its disc at 78, 77.
 */
export const IconSliderChaperon = makeVariants({
  isSlide2: drawing(
    121,
    120,
    [ground, line('M28 38H93V83H28zL60.5 64L93 38M28 83L52 57M93 83L69 57', 3, PALE)],
    FIXED,
  ),
  isSlide3: drawing(
    121,
    120,
    [
      ground,
      line(
        'M44 56C42 42 46 32 60 32C74 32 78 42 76 56C74 66 68 72 60 72C52 72 46 66 44 56zM44 50C54 50 62 46 66 40C68 46 72 49 76 50',
        2.5,
        PALE,
      ),
      line(
        'M30 98C30 84 40 80 51 77L60 88L69 77C80 80 90 84 90 98zM51 77L52 70M69 77L68 70',
        2.5,
        PALE,
      ),
      envelope(14, 30, 0.8),
      envelope(10, 62, 0.8),
      envelope(86, 26, 0.9),
      ...[
        [36, 38],
        [39, 41],
        [42, 44],
        [33, 69],
        [37, 68],
        [41, 67],
        [84, 46],
        [81, 49],
        [78, 52],
      ].map(([x, y]) => disc(x, y, 1, PALE)),
      disc(78, 77, 12, 'GREEN_300'),
      path('M83 72.5L89.5 79A12 12 0 0 1 78 89L73 82z', 'GREEN_600'),
      glyph('checkDisc', 'WHITE', [71.5, 70.5, 13, 13]),
    ],
    FIXED,
  ),
  otherwise: drawing(
    121,
    120,
    [
      ground,
      line('M70 28A34 34 0 1 0 94 74A30 30 0 0 1 70 28z', 3, PALE),
      line(
        'M84 36C85 43 88 46 95 47C88 48 85 51 84 58C83 51 80 48 73 47C80 46 83 43 84 36z',
        2.2,
        PALE,
      ),
      line(
        'M98 58C98.5 61 100 62.5 103 63C100 63.5 98.5 65 98 68C97.5 65 96 63.5 93 63C96 62.5 97.5 61 98 58z',
        1.8,
        PALE,
      ),
    ],
    FIXED,
  ),
});

export const IconChaperonEmail = makeIcon(
  101,
  100,
  [
    disc(50.5, 50, 50, fade('#E8C379', 0.35, '#FFEBBF')),
    ...BULB.map(([fill, data]) => path(data, fill, { transform: 'translate(10.5 10) scale(2.5)' })),
  ],
  {
    ...FIXED,
    // Stands after the spread so that it wins over a root that FIXED may hold. Without the prop it
    // yields an empty object.
    root: ({ circleGradientProps }) => circleGradientProps ?? {},
  },
);
