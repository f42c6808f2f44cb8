/** No page may open a browser's settings. */
export const openAppSettings = (): Promise<boolean> => Promise.resolve(false);
