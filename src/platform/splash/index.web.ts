/** The page shows it by itself. */
export function keepSplash() {}

export const hideSplash = () => document.getElementById('splash')?.remove();
