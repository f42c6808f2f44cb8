/** Browsers let a page vibrate only after a touch, and complain of any earlier try. */
export const vibrate = (milliseconds: number): void => {
  if (typeof navigator.vibrate === 'function' && navigator.userActivation.hasBeenActive)
    navigator.vibrate(milliseconds);
};
