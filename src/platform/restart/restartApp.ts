import { reloadAppAsync } from 'expo';

/** Loads the app's code anew; nothing but what is stored outlives it. */
export const restartApp = (): void => void reloadAppAsync('The app starts again with other settings');
