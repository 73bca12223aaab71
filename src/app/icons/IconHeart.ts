import { drawing, makeVariants } from './engine';
import { glyph } from './all-outlines';
import { tint } from './shapes';

export default makeVariants({
  isFull: drawing(24, 25, [glyph('heart', tint('GREEN_500'), [1.5, 4.25, 21, 18])]),
  isOutline: drawing(24, 24, [glyph('heartOutline', tint('GREEN_300'), [2, 2, 20, 20])]),
  otherwise: drawing(22, 20, [glyph('heart', 'WHITE')]),
});
