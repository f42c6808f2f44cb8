import { Dimensions, type TextProps } from 'react-native';

import { brokenPart } from './brokenPart';

const NARROW = 360;

/** Tells which part of a broken word has found room on its line. */
export const useWordWatch = (tell: (part: number) => void): TextProps => {
  const { width, fontScale } = Dimensions.get('window');
  // React Native lays a text out a second time to tell its lines, so this is only done where long words do break.
  if (fontScale <= 1 && width >= NARROW) return {};
  return {
    onTextLayout: ({ nativeEvent }) => {
      const part = brokenPart(nativeEvent.lines.map(({ text }) => text));
      if (part) tell(part);
    },
  };
};
