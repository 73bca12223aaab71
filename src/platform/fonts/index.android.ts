/** The phone project holds them, and Android reads each when a text first needs it. */
export const loadFonts = async () => {};
