export const IconSize = Object.freeze({ XS: 'XS', S: 'S', M: 'M', L: 'L', XXL: 'XXL' } as const);
export type IconSize = keyof typeof IconSize;

/** Points of the drawing and of the square cell around it. */
export const ICON_SIZES: Readonly<Record<IconSize, { drawing: number; grid: number }>> = {
  XS: { drawing: 11, grid: 14 },
  S: { drawing: 16, grid: 20 },
  M: { drawing: 24, grid: 32 },
  L: { drawing: 30, grid: 44 },
  XXL: { drawing: 80, grid: 80 },
};
