/**
 * Asks nothing in a browser: the answer is false at once.
 */
export const requestAndroidPermissions = (): Promise<boolean> => Promise.resolve(false);

export const insistOnAndroidPermissions = (): Promise<void> => Promise.resolve();
