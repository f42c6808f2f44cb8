export const restartApp = (): void => globalThis.location.reload();
