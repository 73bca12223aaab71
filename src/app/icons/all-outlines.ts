import { OUTLINES } from './outlines';
import { drawFrom } from './shapes';

/** For icons that a browser fetches with a feature: here a first visit would wait for all outlines. */
export const glyph = drawFrom(OUTLINES);
