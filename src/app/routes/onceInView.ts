import type { useAppNavigation } from './useAppNavigation';

let returns = 0;

/** How often something has waited for the user's return to its screen. */
export const countReturns = (): number => returns;

/**
 * Runs at once, or when the user comes back to this screen from where they have gone meanwhile. Never once it has closed.
 */
export const onceInView = (screen: ReturnType<typeof useAppNavigation>, run: () => void): void => {
  // Who waits below for the screen's end may want to go on from there.
  if (screen.isFocused()) return run();
  const stop = screen.addListener('focus', () => {
    stop();
    // What has waited beside it may have closed the screen.
    if (!screen.isFocused()) return;
    returns += 1;
    run();
  });
};
