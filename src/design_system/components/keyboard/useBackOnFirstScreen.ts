/** On a phone the first screen's back button is like any other's. */
export { useBackButton as useBackOnFirstScreen } from './useBackButton';
