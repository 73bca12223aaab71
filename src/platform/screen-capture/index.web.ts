/** A browser can neither keep anybody from capturing the screen nor notice it: nothing happens. */
export async function forbidScreenCapture() {}

export async function allowScreenCapture() {}

export const onScreenshot = (_listener: () => void) => () => {};
