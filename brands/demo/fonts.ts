import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';

/** A phone's files, under the names that the theme gives its faces: the family of `brandConfiguration.ts` and a weight. */
export const fontFaces = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-Semibold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
  'Inter-Extrabold': Inter_800ExtraBold,
};

/** CSS that gives a page the app's faces. A phone has them installed, and no address for them. */
export const fontFaceRules: string = '';
