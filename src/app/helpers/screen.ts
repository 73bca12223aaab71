import { deviceOS } from '@/platform/device';
import { hideKeyboard } from '@/platform/keyboard';
import { getScreenSize } from '@/platform/screen';

// Style sheets are built once, so the sizes they are built from stay as they were at start.
const { width, height, pixelRatio } = getScreenSize();

export const isIos = deviceOS === 'ios';
/** The smallest phones, where long words need smaller type and narrower margins. */
export const isNarrowScreen = width < 360;
export const screenRatio = () => (width && height ? height / width : 0);
/** iPhones with a home bar instead of a button are more than twice as high as wide. */
export const isIphoneXOrUp = () => isIos && screenRatio() > 2;

const roundToPixel = (size: number) => Math.round(size * pixelRatio) / pixelRatio;
const percentOf = (size: number, percent: number | string) => (size * Number(percent)) / 100;

function toPoints(size: number) {
  const { fontScale } = getScreenSize();
  return fontScale >= 1 ? roundToPixel(size) : Math.round(size * Math.round(fontScale));
}

export const widthPercentageToDP = (percent: number | string) =>
  toPoints(percentOf(width, percent));
export const heightPercentageToDP = (percent: number | string) =>
  toPoints(percentOf(height, percent));

/** For font sizes that don't grow with the member's own text size. */
export const responsiveFontWidth = (percent: number | string) =>
  roundToPixel(percentOf(width, percent)) / getScreenSize().fontScale;

// No screen uses these at the moment.

export const bottomBarSpace = () => (isIphoneXOrUp() ? 84 : 66);
export const KeyBoardDismiss = hideKeyboard;
