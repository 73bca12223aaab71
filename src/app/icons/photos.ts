/*
 * Builds the icons for photos, cameras, profile editing and the questions asked before a text is
 * replaced. Outlines come from the `glyph` of `all-outlines`, and frames, discs and strokes are
 * made by hand with `rect`, `disc` and `line`. Where shapes are layered, their order in the list
 * matters, with backgrounds first. Boxes are in canvas units, so a new canvas size means new
 * boxes.
 */
import { drawing, makeIcon, makeVariants } from './engine';
import { FIXED, OWN_SIZE } from './options';
import { glyph } from './all-outlines';
import { disc, line, rect, tint } from './shapes';

// Photo sheets

export const IconTrash = makeIcon(17, 20, [glyph('trash', tint('BLACK'), [0.3, 0.4, 16, 19.2])], {
  viewBox: 'none',
});
export const IconRefresh = makeIcon(16, 16, [glyph('arrowsCycle', tint('BLACK'))]);
export const IconMainPhoto = makeIcon(20, 21, [glyph('userCircle')]);
export const IconCameraV2 = makeIcon(20, 21, [
  glyph('cameraFill', tint('NEUTRAL_BLUE_900', 'nullish'), [1.875, 2.8, 16.25, 15]),
]);
export const IconPictureV2 = makeIcon(20, 21, [
  glyph('pictures', tint('NEUTRAL_BLUE_900', 'nullish'), [1.875, 2.5, 16.25, 15]),
]);
export const IconPickPhoto = makeIcon(16, 16, [glyph('pictureFill', undefined, [1.5, 2, 13, 12])]);
/**
 * A stroke lies half on either side of its path, so the frame reaches from 2.75 - 2.2 = 0.55 to
 * 51.25 + 2.2 = 53.45 and keeps an equal margin inside the 54 units.
 */
export const IconGallery = makeIcon(
  54,
  54,
  [
    rect([2.75, 2.75, 48.5, 48.5], 8.8, 'none', { stroke: 'WHITE', strokeWidth: 4.4 }),
    disc(37.5, 17, 5.5, 'none', { stroke: 'WHITE', strokeWidth: 4.4 }),
    line('M4 36L14.5 25.5Q18.5 21.5 22.5 25.5L48 50', 4.4, 'WHITE'),
  ],
  { viewBox: 'fixed' },
);

// My profile

export const IconProfileCamera = makeIcon(21, 18, [glyph('camera', 'NEUTRAL_BLUE_900')], {
  viewBox: 'fixed',
});
/**
 * The later `takes` replaces the one spread from `OWN_SIZE`; arrays are not merged, which is why
 * width and height are listed again beside style. What the spread still adds is `emptySize`.
 */
export const IconSettingProfile = makeVariants({
  isFullOutline: drawing(21, 20, [glyph('gearFill', undefined, [0, 0.25, 21, 19.5])], {
    ...OWN_SIZE,
    takes: ['width', 'height', 'style'],
    viewBox: 'none',
  }),
  otherwise: drawing(21, 20, [glyph('gear')], {
    ...OWN_SIZE,
    takes: ['width', 'height', 'style'],
  }),
});
export const IconPencilProfile = makeIcon(21, 20, [glyph('pencil')], { viewBox: 'fixed' });
export const IconEditProfile = makeIcon(21, 18, [glyph('sliders')], { viewBox: 'fixed' });
export const IconPenEdit = makeIcon(25, 24, [
  glyph('pencil', tint('GREEN_500', 'absent'), [3.5, 3, 18, 18]),
]);
export const IconEditPen = makeIcon(20, 20, [glyph('penLine', undefined, [1.5, 1.5, 17, 17])], {
  viewBox: 'none',
});
export const IconPencil = makeIcon(61, 60, [glyph('pencil', '#518C26', [10.5, 10, 40, 40])], {
  viewBox: 'none',
});

// Cameras

export const IconCamera = makeVariants({
  isFullContent: drawing(96, 84, [glyph('cameraFill', 'GREEN_200')]),
  otherwise: drawing(32, 28, [glyph('cameraPlus', tint('WHITE', 'absent'))], {
    takes: ['width', 'height'],
  }),
});
/**
 * The 1.5 stroke around a rectangle at 0.75 touches the canvas edge exactly: 0.75 + 13.5 + 0.75 =
 * 15. Frame and figure use equal tints, so one `color` changes both.
 */
export const IconPhoto = makeIcon(
  15,
  15,
  [
    rect([0.75, 0.75, 13.5, 13.5], 4.25, 'none', {
      stroke: tint('NEUTRAL_BLUE_950', 'absent'),
      strokeWidth: 1.5,
    }),
    glyph('userFill', tint('NEUTRAL_BLUE_950', 'absent'), [4, 3.6, 7, 7.6]),
  ],
  { ...FIXED, viewBox: 'none' },
);

// Photos that may not be shown

export const IconPhotoWarning = makeIcon(
  81,
  80,
  [glyph('pictureAlert', 'GREEN_500', [12.5, 12, 56, 56])],
  { viewBox: 'none' },
);
/**
 * Same canvas and box as the icons before and after it, so the three line up when exchanged: 12.5
 * + 56 + 12.5 = 81 and 12 + 56 + 12 = 80.
 */
export const IconPhotoWarning2 = makeIcon(
  81,
  80,
  [glyph('pictureMinus', 'GREEN_500', [12.5, 12, 56, 56])],
  { viewBox: 'none' },
);
export const IconPhotoShield = makeIcon(
  81,
  80,
  [glyph('pictureShield', 'GREEN_500', [12.5, 12, 56, 56])],
  { viewBox: 'none' },
);
export const IconSensitiveContent = makeIcon(
  65,
  64,
  [rect([0.5, 0, 64, 64], 16, 'CRIMSON_050'), glyph('eyeSlash', 'CRIMSON_500', [20.5, 20, 24, 24])],
  { viewBox: 'none' },
);

// Questions before a text is replaced

const PENCIL_PAGE = (x: number, y: number, square: string, disc: string) => [
  rect([x, y, 80, 80], 16, square),
  rect([x, y, 80, 80], 40, disc, { opacity: 0.1 }),
  glyph('pencil', 'GREEN_500', [x + 24, y + 24, 32, 32]),
];
/**
 * The page covers x 0.5 to 80.5 and y 4.5 to 84.5. The cross disc runs to x = 89 and starts at y =
 * 3, overhanging the upper right corner, hence the canvas of 92 by 85 and its place last in the
 * list. Inside `PENCIL_PAGE` a radius of 40 on an 80 unit square leaves straight sides of 80 - 2 ×
 * 40 = 0, so that second rectangle is a circle.
 */
export const IconConfirmDeleteBio = makeIcon(92, 85, [
  ...PENCIL_PAGE(0.5, 4.5, 'white', '#88FF00'),
  glyph('crossDisc', 'GREEN_400', [63, 3, 26, 26]),
]);
/**
 * No overhang here, so 81 units hold the 80 unit page with 0.5 on either side.
 */
export const IconConfirmDeleteAnswer = makeIcon(81, 81, PENCIL_PAGE(0.5, 0.5, 'WHITE', '#8F0'));

/**
 * The radius is half of 177.7, which turns the rectangle into a circle around (100.5, 100). Its
 * tint fades from an opacity of 0.16 at the top to 0 at 71.35% of the height, so the lower part
 * shows nothing.
 */
export const IconTakePhoto = makeIcon(201, 200, [
  rect([11.65, 11.15, 177.7, 177.7], 88.85, {
    from: [0, 0],
    to: [0, 1],
    stops: [
      [0, 'SEA_100', 0.16],
      [0.7135, 'SEA_100', 0],
    ],
  }),
  glyph('cameraFill', 'SEA_100', [53.2, 58, 96, 84]),
]);
