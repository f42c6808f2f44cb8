/** Phones read codes by themselves. */
export const useCodeReader = (): { isReady: boolean } => ({ isReady: true });
