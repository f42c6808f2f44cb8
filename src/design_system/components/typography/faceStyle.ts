import type { TextStyle } from 'react-native';

/** Phones look up by themselves what a face has no glyph for. */
export const faceStyle = (face: string): TextStyle => ({ fontFamily: face });
