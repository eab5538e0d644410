import inter from '@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf';
import latoThin from '@expo-google-fonts/lato/100Thin/Lato_100Thin.ttf';
import latoRegular from '@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf';
import latoItalic from '@expo-google-fonts/lato/400Regular_Italic/Lato_400Regular_Italic.ttf';
import latoBold from '@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf';
import latoBoldItalic from '@expo-google-fonts/lato/700Bold_Italic/Lato_700Bold_Italic.ttf';
import latoBlack from '@expo-google-fonts/lato/900Black/Lato_900Black.ttf';
import outfitThin from '@expo-google-fonts/outfit/100Thin/Outfit_100Thin.ttf';
import outfitExtraLight from '@expo-google-fonts/outfit/200ExtraLight/Outfit_200ExtraLight.ttf';
import outfitLight from '@expo-google-fonts/outfit/300Light/Outfit_300Light.ttf';
import outfitRegular from '@expo-google-fonts/outfit/400Regular/Outfit_400Regular.ttf';
import outfitMedium from '@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf';
import outfitSemiBold from '@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf';
import outfitBold from '@expo-google-fonts/outfit/700Bold/Outfit_700Bold.ttf';
import outfitExtraBold from '@expo-google-fonts/outfit/800ExtraBold/Outfit_800ExtraBold.ttf';
import outfitBlack from '@expo-google-fonts/outfit/900Black/Outfit_900Black.ttf';

/** The font file of every face that styles name. */
export const fontFiles = {
  'Outfit-Thin': outfitThin,
  'Outfit-ExtraLight': outfitExtraLight,
  'Outfit-Light': outfitLight,
  'Outfit-Regular': outfitRegular,
  'Outfit-Medium': outfitMedium,
  'Outfit-SemiBold': outfitSemiBold,
  'Outfit-Bold': outfitBold,
  'Outfit-ExtraBold': outfitExtraBold,
  'Outfit-Black': outfitBlack,
  'Lato-Thin': latoThin,
  'Lato-Regular': latoRegular,
  'Lato-Italic': latoItalic,
  'Lato-Bold': latoBold,
  'Lato-BoldItalic': latoBoldItalic,
  'Lato-Black': latoBlack,
  Inter: inter,
};
