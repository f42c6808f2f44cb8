/** No page may do that. */
export const enableBluetooth = (): Promise<void> => Promise.resolve();
