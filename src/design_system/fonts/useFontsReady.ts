import { fontFiles } from '@brand/fonts';
import { useFonts } from 'expo-font';

import { fontsConfiguration } from '@/app/brand/brandConfiguration';

/** The font files by the names that the theme gives them. */
const faces = Object.fromEntries(
  Object.entries(fontFiles).map(([weight, file]) => [`${fontsConfiguration.fontFamily}-${weight}`, file]),
);

/** True once texts can be drawn: in the brand's own faces, or in the system's if those don't load. */
export const useFontsReady = (): boolean => {
  const [loaded, error] = useFonts(faces);
  return loaded || error !== null;
};
