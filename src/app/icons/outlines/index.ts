import { names } from './names';
import { people } from './people';
import { signs } from './signs';
import { things } from './things';

/** "width height path" of each outline, drawn from 0 0. */
export const OUTLINES = { ...names, ...people, ...signs, ...things };
export type OutlineName = keyof typeof OUTLINES;
