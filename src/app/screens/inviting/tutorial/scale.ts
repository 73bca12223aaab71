/** The pictures are drawn for a screen of 375 points; they shrink with a narrower one. */
export const scaleFor = (screenWidth: number) => (length: number) =>
  Math.round(length * Math.min(1, screenWidth / 375));
