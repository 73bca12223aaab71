/** Between a guide and the screen beneath. Any lighter, and that screen's words show through. */
export const VEIL = 'rgba(0,0,0,0.92)';
