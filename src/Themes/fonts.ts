/*
 * The faces by the family name under which styles use them. Each is a face of its own: a `fontWeight` beside
 * such a family would make the system thicken it once more.
 */

/** What the first screen needs: the app waits for these. */
export const FIRST_FONTS: Record<string, number> = {
  kivicon: require('@/../assets/generated/kivicon.ttf'),
  'Gilroy-Regular': require('@expo-google-fonts/be-vietnam-pro/400Regular/BeVietnamPro_400Regular.ttf'),
  'Gilroy-Medium': require('@expo-google-fonts/be-vietnam-pro/500Medium/BeVietnamPro_500Medium.ttf'),
  'Gilroy-SemiBold': require('@expo-google-fonts/be-vietnam-pro/600SemiBold/BeVietnamPro_600SemiBold.ttf'),
  'Gilroy-Bold': require('@expo-google-fonts/be-vietnam-pro/700Bold/BeVietnamPro_700Bold.ttf'),
};

/** Loaded while the app is already in use. */
export const FURTHER_FONTS: Record<string, number> = {
  'Gilroy-Thin': require('@expo-google-fonts/be-vietnam-pro/100Thin/BeVietnamPro_100Thin.ttf'),
  'Gilroy-Light': require('@expo-google-fonts/be-vietnam-pro/300Light/BeVietnamPro_300Light.ttf'),
  'Gilroy-Italic': require('@expo-google-fonts/be-vietnam-pro/400Regular_Italic/BeVietnamPro_400Regular_Italic.ttf'),
  'GilroyMedium-Italic': require('@expo-google-fonts/be-vietnam-pro/500Medium_Italic/BeVietnamPro_500Medium_Italic.ttf'),
  'GilroySemiBold-Italic': require('@expo-google-fonts/be-vietnam-pro/600SemiBold_Italic/BeVietnamPro_600SemiBold_Italic.ttf'),
  'GilroyBold-Italic': require('@expo-google-fonts/be-vietnam-pro/700Bold_Italic/BeVietnamPro_700Bold_Italic.ttf'),
  'HelveticaNeue-Italic': require('@expo-google-fonts/be-vietnam-pro/400Regular_Italic/BeVietnamPro_400Regular_Italic.ttf'),
  'Avenir-Regular': require('@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf'),
  'Avenir-Book': require('@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf'),
  'Avenir-Medium': require('@expo-google-fonts/nunito-sans/500Medium/NunitoSans_500Medium.ttf'),
  'Avenir-SemiBold': require('@expo-google-fonts/nunito-sans/600SemiBold/NunitoSans_600SemiBold.ttf'),
  'Avenir-Bold': require('@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf'),
  'Avenir-Black': require('@expo-google-fonts/nunito-sans/900Black/NunitoSans_900Black.ttf'),
  'AvenirMedium-Italic': require('@expo-google-fonts/nunito-sans/500Medium_Italic/NunitoSans_500Medium_Italic.ttf'),
  'AvenirBold-Italic': require('@expo-google-fonts/nunito-sans/700Bold_Italic/NunitoSans_700Bold_Italic.ttf'),
};
