import { Appearance } from 'react-native';

/** What the device draws in now; null when it doesn't say. */
export const colourScheme = (): 'light' | 'dark' | null => {
  const scheme = Appearance.getColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : null;
};
