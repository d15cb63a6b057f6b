import light from '@expo-google-fonts/figtree/300Light/Figtree_300Light.ttf';
import lightItalic from '@expo-google-fonts/figtree/300Light_Italic/Figtree_300Light_Italic.ttf';
import regular from '@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf';
import italic from '@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf';
import mediumItalic from '@expo-google-fonts/figtree/500Medium_Italic/Figtree_500Medium_Italic.ttf';
import semiBold from '@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf';
import semiBoldItalic from '@expo-google-fonts/figtree/600SemiBold_Italic/Figtree_600SemiBold_Italic.ttf';
import bold from '@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf';
import boldItalic from '@expo-google-fonts/figtree/700Bold_Italic/Figtree_700Bold_Italic.ttf';
import extraBold from '@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf';
import extraBoldItalic from '@expo-google-fonts/figtree/800ExtraBold_Italic/Figtree_800ExtraBold_Italic.ttf';
import black from '@expo-google-fonts/figtree/900Black/Figtree_900Black.ttf';
import blackItalic from '@expo-google-fonts/figtree/900Black_Italic/Figtree_900Black_Italic.ttf';

/** The host application installs these files under these names; a browser loads them from here. */
export const fonts = {
  'Figtree-Light': light,
  'Figtree-LightItalic': lightItalic,
  'Figtree-Regular': regular,
  'Figtree-Italic': italic,
  'Figtree-Medium': medium,
  'Figtree-MediumItalic': mediumItalic,
  'Figtree-SemiBold': semiBold,
  'Figtree-SemiBoldItalic': semiBoldItalic,
  'Figtree-Bold': bold,
  'Figtree-BoldItalic': boldItalic,
  'Figtree-ExtraBold': extraBold,
  'Figtree-ExtraBoldItalic': extraBoldItalic,
  'Figtree-Black': black,
  'Figtree-BlackItalic': blackItalic,
};
