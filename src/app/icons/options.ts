import type { IconProps } from './engine';

/** Nothing that a caller gives reaches the drawing's root. */
export const FIXED = { takes: [] } as const;

/** Callers may set the size, and nothing else; an empty size means the icon's own. */
export const OWN_SIZE = { takes: ['width', 'height'], emptySize: true } as const;

export const square = ({ size }: IconProps) => (size ? { width: size, height: size } : {});
