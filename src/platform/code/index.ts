/** A phone has all its code with it. */
export async function loadSharedCode() {}
