import { fontFaces } from '@brand/fonts';
import { useFonts } from 'expo-font';

/** True once texts can be drawn: in the brand's own faces, or in the system's if those don't load. */
export const useFontsReady = (): boolean => {
  const [loaded, error] = useFonts(fontFaces);
  return loaded || error !== null;
};
