import * as ScreenCapture from 'expo-screen-capture';

/** Keeps screenshots and recordings of the app black until `allowScreenCapture`. */
export const forbidScreenCapture = () => ScreenCapture.preventScreenCaptureAsync().catch(() => {});

/** Neither fails but on a device that can't do it. */
export const allowScreenCapture = () => ScreenCapture.allowScreenCaptureAsync().catch(() => {});

/** The member took a picture of the screen. Returns the function that ends the subscription. */
export function onScreenshot(listener: () => void) {
  const subscription = ScreenCapture.addScreenshotListener(listener);
  return () => subscription.remove();
}
