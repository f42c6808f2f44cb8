/**
 * For a pressable surface that may have further buttons on it. By its role alone it would become a
 * button element, and the browser allows none inside another.
 */
export const holdsButtons = {
  ref: (surface: unknown) => {
    if (surface instanceof HTMLElement) surface.setAttribute('role', 'button');
  },
};
