import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';

/** The font file of each weight, for phones. The family's name is in `brandConfiguration.ts`. */
export const fontFiles = {
  Regular: Inter_400Regular,
  Medium: Inter_500Medium,
  Semibold: Inter_600SemiBold,
  Bold: Inter_700Bold,
  Extrabold: Inter_800ExtraBold,
};

/** The name inside the bold font's file: iOS finds the font by it on screens that the app doesn't draw. */
export const boldFaceName = 'Inter-Bold';

/** CSS that gives a web page the app's fonts. On phones they are installed, but have no address for a page. */
export const fontFaceRules: string = '';
