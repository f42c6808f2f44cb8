export const requestAndroidPermissions = (): Promise<boolean> => Promise.resolve(false);
