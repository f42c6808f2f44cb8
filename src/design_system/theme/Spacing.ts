import type { Theme } from '../types/Theme';

export const Spacing = Object.freeze({ XXS: 'XXS', XS: 'XS', S: 'S', M: 'M', L: 'L' } as const);
export type Spacing = keyof typeof Spacing;

/** The theme's spacing of this name, else that of XS. */
export const getSpacing = (theme: Theme, size: Spacing): number => theme[`spacing${size}`] ?? theme.spacingXS;
