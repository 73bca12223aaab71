export type FontFiles = Record<string, number>;

/**
 * By family, each a file of its own weight. Families that may not be given away are drawn with the
 * open ones that come closest.
 */
export const FONT_FILES: FontFiles = {
  'Averta-Bold': require('../../../assets/fonts/Figtree_700Bold.ttf'),
  'AvertaDemo-Regular': require('../../../assets/fonts/Figtree_400Regular.ttf'),
  'AvenirNextCondensed-UltraLight': require('../../../assets/fonts/BarlowSemiCondensed_200ExtraLight.ttf'),
  'AvenirNextCondensed-Regular': require('../../../assets/fonts/BarlowSemiCondensed_400Regular.ttf'),
  'AvenirNextCondensed-Medium': require('../../../assets/fonts/BarlowSemiCondensed_500Medium.ttf'),
  'AvenirNextCondensed-DemiBold': require('../../../assets/fonts/BarlowSemiCondensed_600SemiBold.ttf'),
  'AvenirNextCondensed-Bold': require('../../../assets/fonts/BarlowSemiCondensed_700Bold.ttf'),
  'SFProText-Regular': require('../../../assets/fonts/Inter_400Regular.ttf'),
  'National-Regular': require('../../../assets/fonts/LibreFranklin_400Regular.ttf'),
  'RecifeDisplay-Light': require('../../../assets/fonts/Newsreader_300Light.ttf'),
  'RecifeDisplay-Regular': require('../../../assets/fonts/Newsreader_400Regular.ttf'),
  'RecifeDisplay-SemiBold': require('../../../assets/fonts/Newsreader_600SemiBold.ttf'),
  'RecifeDisplay-Bold': require('../../../assets/fonts/Newsreader_700Bold.ttf'),

  'Inter-Regular': require('../../../assets/fonts/Inter_400Regular.ttf'),
  'Inter-SemiBold': require('../../../assets/fonts/Inter_600SemiBold.ttf'),
  'Roboto-Regular': require('../../../assets/fonts/Roboto_400Regular.ttf'),
  'WorkSans-Light': require('@expo-google-fonts/work-sans/300Light/WorkSans_300Light.ttf'),
  'WorkSans-Regular': require('@expo-google-fonts/work-sans/400Regular/WorkSans_400Regular.ttf'),
  'WorkSans-Medium': require('@expo-google-fonts/work-sans/500Medium/WorkSans_500Medium.ttf'),
  'WorkSans-SemiBold': require('@expo-google-fonts/work-sans/600SemiBold/WorkSans_600SemiBold.ttf'),
  'WorkSans-Bold': require('@expo-google-fonts/work-sans/700Bold/WorkSans_700Bold.ttf'),
  'WorkSans-ExtraLightItalic': require('@expo-google-fonts/work-sans/200ExtraLight_Italic/WorkSans_200ExtraLight_Italic.ttf'),
  'WorkSans-LightItalic': require('@expo-google-fonts/work-sans/300Light_Italic/WorkSans_300Light_Italic.ttf'),
  'WorkSans-Italic': require('@expo-google-fonts/work-sans/400Regular_Italic/WorkSans_400Regular_Italic.ttf'),
  'WorkSans-MediumItalic': require('@expo-google-fonts/work-sans/500Medium_Italic/WorkSans_500Medium_Italic.ttf'),
  'WorkSans-SemiBoldItalic': require('@expo-google-fonts/work-sans/600SemiBold_Italic/WorkSans_600SemiBold_Italic.ttf'),
  'Montserrat-Light': require('@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf'),
  'Montserrat-Regular': require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
  'Montserrat-Medium': require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  'Montserrat-SemiBold': require('@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'),
  'Montserrat-Bold': require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
};
