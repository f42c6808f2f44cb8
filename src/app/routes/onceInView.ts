import type { useAppNavigation } from './useAppNavigation';

let returns = 0;

/** How often something has waited for the user's return to its screen. */
export const countReturns = (): number => returns;

/** Runs at once where this screen is in view, else when the user comes back to it. Never once the screen has closed. */
export const onceInView = (screen: ReturnType<typeof useAppNavigation>, run: () => void): void => {
  // Not counted: a press on the screen below may be waiting for this one to close, and then goes on.
  if (screen.isFocused()) return run();
  const stop = screen.addListener('focus', () => {
    stop();
    // Something else that waited for the same return may have closed the screen.
    if (!screen.isFocused()) return;
    returns += 1;
    run();
  });
};
