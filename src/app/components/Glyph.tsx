import { makeIcon } from '@/app/icons/engine';
import { glyph, line, tint } from '@/app/icons/shapes';

const BOX = [3, 3, 18, 18] as const;

/** The signs of controls, by the names that callers pass. */
const GLYPHS = {
  close: makeIcon(24, 24, [glyph('cross', tint('NEUTRAL_BLUE_900'), [4.5, 4.5, 15, 15])]),
  closecircle: makeIcon(24, 24, [glyph('crossDisc', tint('NEUTRAL_BLUE_900'), BOX)]),
  arrowleft: makeIcon(24, 24, [glyph('arrowLeft', tint('NEUTRAL_BLUE_900'), BOX)]),
  done: makeIcon(24, 24, [glyph('check', tint('NEUTRAL_BLUE_900'), BOX)]),
  checkcircle: makeIcon(24, 24, [glyph('checkDisc', tint('NEUTRAL_BLUE_900'), BOX)]),
  'filter-variant': makeIcon(24, 24, [
    line('M4 7h16M7 12h10M10 17h4', 2, tint('NEUTRAL_BLUE_900')),
  ]),
  'arrow-u-left-top': makeIcon(24, 24, [glyph('uTurnLeft', tint('NEUTRAL_BLUE_900'), BOX)]),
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
