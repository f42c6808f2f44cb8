import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';
import { useFonts } from 'expo-font';

/** Under the names that the theme gives its faces. */
const FACES = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-Semibold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
  'Inter-Extrabold': Inter_800ExtraBold,
};

/** True once texts can be drawn: in the app's own faces, or in the system's if those don't load. */
export const useFontsReady = (): boolean => {
  const [loaded, error] = useFonts(FACES);
  return loaded || error !== null;
};
