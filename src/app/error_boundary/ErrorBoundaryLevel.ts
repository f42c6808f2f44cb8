/** How much of the app fails with what a boundary holds. */
export const ErrorBoundaryLevel = Object.freeze({
  Component: 'Component',
  Feature: 'Feature',
  Screen: 'Screen',
  Navigation: 'Navigation',
} as const);
export type ErrorBoundaryLevel = keyof typeof ErrorBoundaryLevel;
