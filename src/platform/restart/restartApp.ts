import { reloadAppAsync } from 'expo';

/** Loads the app's code anew; only what is stored is still there afterwards. */
export const restartApp = (): void => void reloadAppAsync('The app starts again with other settings');
