/** A phone's own dialogs and keyboards keep to what the phone draws in. */
export const setColourScheme = (_scheme: 'light' | 'dark'): void => {};
