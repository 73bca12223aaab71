/** The app mark and the names of both brands. */
export const decimals = 2;

export default ({ solid, cut, disc, fit, stretch, text }) => {
  const name = (word, spacing) =>
    text('@expo-google-fonts/comfortaa/700Bold/Comfortaa_700Bold.ttf', word, spacing);
  // A crescent: what the second disc leaves of the first. At the bottom it is about 15 thick, from
  // y 73 to 88.
  const smile = cut(disc(50, 49, 39), disc(54, 31, 42));
  return {
    appMark: cut(disc(50, 50, 50), fit(solid('heart'), 33.8, 21, 32.4, 29), smile),
    by: name('by', 40),
    nameSelvane: stretch(name('selvane', 150), 1.07, 1),
    nameVindara: name('vindara', 122),
  };
};
