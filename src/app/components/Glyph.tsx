import { makeIcon } from '@/app/icons/engine';
import { disc, firstGlyph, line, path, tint } from '@/app/icons/shapes';

const BOX = [3, 3, 18, 18] as const;

const RING = 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z';

const stroked = (data: string) => makeIcon(24, 24, [line(data, 2)]);
const outlined = (name: Parameters<typeof firstGlyph>[0]) =>
  makeIcon(24, 24, [firstGlyph(name, undefined, BOX)]);

/** The signs of controls, by the names that callers pass. */
const GLYPHS = {
  close: makeIcon(24, 24, [firstGlyph('cross', tint('NEUTRAL_BLUE_900'), [4.5, 4.5, 15, 15])]),
  closecircle: makeIcon(24, 24, [firstGlyph('crossDisc', tint('NEUTRAL_BLUE_900'), BOX)]),
  exclamation: makeIcon(24, 24, [line('M12 3v11M12 21h.01', 5)]),
  star: makeIcon(24, 24, [firstGlyph('starBlunt', tint('NEUTRAL_BLUE_900'), BOX)]),
  'star-outline': makeIcon(24, 24, [firstGlyph('starOutline', tint('NEUTRAL_BLUE_900'), BOX)]),
  arrowleft: makeIcon(24, 24, [firstGlyph('arrowLeft', tint('NEUTRAL_BLUE_900'), BOX)]),
  done: makeIcon(24, 24, [firstGlyph('check', tint('NEUTRAL_BLUE_900'), BOX)]),
  checkcircle: makeIcon(24, 24, [firstGlyph('checkDisc', tint('NEUTRAL_BLUE_900'), BOX)]),
  'filter-variant': makeIcon(24, 24, [
    line('M4 7h16M7 12h10M10 17h4', 2, tint('NEUTRAL_BLUE_900')),
  ]),
  'arrow-u-left-top': makeIcon(24, 24, [firstGlyph('uTurnLeft', tint('NEUTRAL_BLUE_900'), BOX)]),
  'chevron-left': stroked('M15 6l-6 6 6 6'),
  'chevron-down': stroked('M6 9.5l6 6 6-6'),
  check: stroked('M5 12.5l4.5 4.5L19 7.5'),
  'account-sync': stroked(
    'M9 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM2 20c0-3 3-5 7-5M14.5 17a3.5 3.5 0 0 1 6-1.5V13M21.5 18a3.5 3.5 0 0 1-6 1.5V22',
  ),
  'restart-alert': stroked('M5 8.5a8 8 0 1 1-1 4.5M5 4.5v4h4M12 9v3.5M12 16h.01'),
  'lan-connect': stroked('M3 4h8v6H3zM13 14h8v6h-8zM7 10v7h6'),
  'lan-disconnect': stroked('M3 4h8v6H3zM13 14h8v6h-8zM4 15l5 5M9 15l-5 5'),
  'check-all': stroked('M2 12.5L6.5 17 16 7.5M11.5 16l1 1L22 7.5'),
  clock: stroked('M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16zM12 8v4l3 2'),
  'file-outline': stroked('M14 3H6v18h12V7zM14 3v4h4'),
  'radio-button-unchecked': stroked(RING),
  'radio-button-on': makeIcon(24, 24, [line(RING, 2), disc(12, 12, 5, tint('NEUTRAL_BLUE_900'))]),
  play: makeIcon(24, 24, [path('M6 3l16 9-16 9z', tint('NEUTRAL_BLUE_900'))]),
  pause: makeIcon(24, 24, [line('M7 5v14M17 5v14', 5)]),
  alert: outlined('alertTriangle'),
  'alert-circle': outlined('alertRing'),
  cancel: outlined('crossRing'),
  eye: outlined('eye'),
  'eye-off': outlined('eyeSlashUp'),
  flag: outlined('flag'),
  gif: outlined('gifFrame'),
  image: outlined('pictureFill'),
  lock: outlined('lock'),
  microphone: outlined('microphone'),
  'dots-horizontal': makeIcon(24, 24, [
    line('M6 12h.01M12 12h.01M18 12h.01', 4, tint('NEUTRAL_BLUE_900')),
  ]),
};

export type GlyphName = keyof typeof GLYPHS;

interface GlyphProps {
  name: GlyphName;
  size: number;
  color: string;
}

export function Glyph({ name, size, color }: GlyphProps) {
  const Icon = GLYPHS[name];
  return <Icon width={size} height={size} color={color} />;
}
