/** By this a browser chooses the voice that reads the page aloud, and the shapes of Chinese and Japanese characters. */
export const setPageLanguage = (tag: string): void => {
  if (typeof document !== 'undefined') document.documentElement.lang = tag;
};
