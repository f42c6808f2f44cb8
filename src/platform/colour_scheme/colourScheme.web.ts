/** What the browser draws in now; null when it doesn't say, as in Node. */
export const colourScheme = (): 'light' | 'dark' | null => {
  if (typeof matchMedia !== 'function') return null;
  return matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light';
};
