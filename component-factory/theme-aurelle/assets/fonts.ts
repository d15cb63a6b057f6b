import light from '@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf';
import lightItalic from '@expo-google-fonts/montserrat/300Light_Italic/Montserrat_300Light_Italic.ttf';
import regular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf';
import italic from '@expo-google-fonts/montserrat/400Regular_Italic/Montserrat_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf';
import mediumItalic from '@expo-google-fonts/montserrat/500Medium_Italic/Montserrat_500Medium_Italic.ttf';
import semiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import semiBoldItalic from '@expo-google-fonts/montserrat/600SemiBold_Italic/Montserrat_600SemiBold_Italic.ttf';
import bold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf';
import boldItalic from '@expo-google-fonts/montserrat/700Bold_Italic/Montserrat_700Bold_Italic.ttf';
import extraBold from '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf';
import extraBoldItalic from '@expo-google-fonts/montserrat/800ExtraBold_Italic/Montserrat_800ExtraBold_Italic.ttf';
import black from '@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf';
import blackItalic from '@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf';

/** The host application installs these files under these names; a browser loads them from here. */
export const fonts = {
  'Montserrat-Light': light,
  'Montserrat-LightItalic': lightItalic,
  'Montserrat-Regular': regular,
  'Montserrat-Italic': italic,
  'Montserrat-Medium': medium,
  'Montserrat-MediumItalic': mediumItalic,
  'Montserrat-SemiBold': semiBold,
  'Montserrat-SemiBoldItalic': semiBoldItalic,
  'Montserrat-Bold': bold,
  'Montserrat-BoldItalic': boldItalic,
  'Montserrat-ExtraBold': extraBold,
  'Montserrat-ExtraBoldItalic': extraBoldItalic,
  'Montserrat-Black': black,
  'Montserrat-BlackItalic': blackItalic,
};
