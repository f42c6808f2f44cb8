/** By this a browser draws what is its own: dialogs, scroll bars, and the ground of framed pages. */
export const setColourScheme = (scheme: 'light' | 'dark'): void => {
  if (typeof document !== 'undefined') document.documentElement.style.colorScheme = scheme;
};
