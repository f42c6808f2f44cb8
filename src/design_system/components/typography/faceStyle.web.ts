import type { TextStyle } from 'react-native';

const WEIGHTS: Record<string, TextStyle['fontWeight']> = {
  Medium: '500',
  Semibold: '600',
  Bold: '700',
  Extrabold: '800',
};

/**
 * Until the font has come, and for scripts that it lacks, a browser would take its serif font at normal weight. So this
 * names the system's font as a substitute, at the same weight.
 */
export const faceStyle = (face: string): TextStyle => ({
  fontFamily: `${face}, System`,
  fontWeight: WEIGHTS[face.slice(face.lastIndexOf('-') + 1)] ?? '400',
});
