/** Browsers allow it only after a touch, and complain of any other try. */
export const vibrate = (milliseconds: number): void => {
  if (typeof navigator.vibrate === 'function' && navigator.userActivation.hasBeenActive)
    navigator.vibrate(milliseconds);
};
