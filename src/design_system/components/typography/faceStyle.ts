import type { TextStyle } from 'react-native';

/** For a letter that a font lacks, phones find another font by themselves. */
export const faceStyle = (face: string): TextStyle => ({ fontFamily: face });
