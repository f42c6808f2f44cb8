/**
 * Pairs a frozen object of loader names with a type derived from its keys, so the two can't drift
 * apart.
 */
export const LoaderType = Object.freeze({
  flow: 'flow',
  bounce: 'bounce',
  pulse: 'pulse',
  swing: 'swing',
  chase: 'chase',
  wave: 'wave',
  circle: 'circle',
  circleFade: 'circleFade',
  grid: 'grid',
  fold: 'fold',
} as const);
export type LoaderType = keyof typeof LoaderType;
