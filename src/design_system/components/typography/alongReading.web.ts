import type { TextStyle } from 'react-native';

type TextAlign = TextStyle['textAlign'];

/** Turns left and right round in right-to-left layouts, as phones do. */
export const alongReading = (textAlign: TextAlign): TextAlign => {
  // React Native has no name for these; the browser does.
  if (textAlign === 'left') return 'start' as TextAlign;
  return textAlign === 'right' ? ('end' as TextAlign) : textAlign;
};
