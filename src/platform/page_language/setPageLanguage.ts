/** Only a browser's page has to tell its language. */
export const setPageLanguage = (_tag: string): void => {};
