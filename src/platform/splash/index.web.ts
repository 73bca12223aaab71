/** A browser has no splash screen. */
export function keepSplash() {}

export function hideSplash() {}
