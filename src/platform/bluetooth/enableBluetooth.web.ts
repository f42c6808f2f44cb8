/** No page may switch Bluetooth on. */
export const enableBluetooth = (): Promise<void> => Promise.resolve();
