/** A browser has one thread, and complains when it is asked for another. */
export const hasNativeDriver = false;
