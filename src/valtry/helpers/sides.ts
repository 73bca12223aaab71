/** A member's `entity`; also who began an invitation. */
export const MAN = 1;
export const WOMAN = 2;

export const otherSide = (side: unknown) => (side === MAN ? WOMAN : MAN);
