/** Only a page has a language of its own to tell. */
export const setPageLanguage = (_tag: string): void => {};
