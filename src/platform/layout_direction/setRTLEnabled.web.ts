/** A page doesn't remember its direction: the app sets it at every start, before it draws. */
export const setRTLEnabled = (isEnabled: boolean): void => {
  if (typeof document !== 'undefined') document.documentElement.dir = isEnabled ? 'rtl' : 'ltr';
};
