export const TypographyType = Object.freeze({
  h1: 'h1',
  h2: 'h2',
  bodyBig: 'bodyBig',
  bodySmall: 'bodySmall',
  tiny: 'tiny',
  miniature: 'miniature',
  controlLarge: 'controlLarge',
  controlSmall: 'controlSmall',
} as const);
export type TypographyType = keyof typeof TypographyType;
