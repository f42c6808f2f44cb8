import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';

/** A phone's file for each weight of the family that `brandConfiguration.ts` names. */
export const fontFiles = {
  Regular: Inter_400Regular,
  Medium: Inter_500Medium,
  Semibold: Inter_600SemiBold,
  Bold: Inter_700Bold,
  Extrabold: Inter_800ExtraBold,
};

/** The name inside the Bold file, by which iOS finds the face for screens that aren't the app's own. */
export const boldFaceName = 'Inter-Bold';

/** CSS that gives a page the app's faces. A phone has them installed, and no address for them. */
export const fontFaceRules: string = '';
