/** Only Android has a bar of its own below the app. */
export const setNavigationBarColor = (_color: string, _isLight: boolean): void => undefined;
