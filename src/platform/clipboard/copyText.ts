import { setStringAsync } from 'expo-clipboard';

/** False where the system refuses, as a browser may. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
