import { first } from './first';
import { people } from './people';
import { signs } from './signs';
import { things } from './things';

/** "width height path" of each outline, drawn from 0 0. */
export const OUTLINES = { ...first, ...people, ...signs, ...things };
export type OutlineName = keyof typeof OUTLINES;
